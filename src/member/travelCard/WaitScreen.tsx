import { NavBar } from '../../components/bars/NavBar';
import { defineScreen } from '../../core/screen/defineScreen';
import { Notice } from '../frame/Notice';

export const WaitScreen = defineScreen({
  view: () => (
    <>
      <NavBar title="合作旅行卡" />
      <Notice
        picture={require('../../resource/imgs/member/applyWaiting.png') as number}
        title="19年年卡将在2018年的12月份统一发放"
        text="请耐心等待"
      />
    </>
  ),
});
