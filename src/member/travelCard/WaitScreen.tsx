import { Page } from '../../components/bars/Page';
import { defineScreen } from '../../core/screen/defineScreen';
import { Notice } from '../../components/states/Notice';

export const WaitScreen = defineScreen({
  view: () => (
    <Page title="合作旅行卡">
      <Notice
        picture={require('../../resource/imgs/member/applyWaiting.png') as number}
        title="19年年卡将在2018年的12月份统一发放"
        text="请耐心等待"
      />
    </Page>
  ),
});
