import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { room } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import type { SettleModel } from './SettleModel';

/** Asked by the arrow of the bar; the back key leaves at once. */
export const LeaveDialog = observer(function LeaveDialog({ model }: { model: SettleModel }) {
  return (
    <Dialog visible={model.dialog === 'leave'} onBack={model.closeDialog}>
      <Question
        text="优惠不等人，在考虑一下吧"
        answers={[
          { title: '去意已决', quiet: true, onPress: model.leave },
          { title: '继续购买', onPress: model.closeDialog },
        ]}
      />
    </Dialog>
  );
});

/** There is no order without an address, so this leads to one; the back key returns to the page. */
export const AddressNeededDialog = observer(function AddressNeededDialog({ model }: { model: SettleModel }) {
  return (
    <Dialog visible={model.dialog === 'address'} onBack={model.closeDialog}>
      <Question text="您还没有收货地址，请先填写收货地址" answers={[{ title: '去设置', onPress: model.chooseAddress }]}>
        <Picture source={require('../../resource/imgs/checkout/addressNeeded.png') as number} style={styles.map} />
      </Question>
    </Dialog>
  );
});

const styles = StyleSheet.create({ map: { width: 162, height: 126, marginBottom: room.m, alignSelf: 'center' } });
