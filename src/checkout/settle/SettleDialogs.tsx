import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import type { SettleModel } from './SettleModel';

/** Asked by the arrow of the bar; the back key leaves at once. */
export const LeaveDialog = observer(function LeaveDialog({ model }: { model: SettleModel }) {
  return (
    <Dialog visible={model.isConfirmModeShow} onBack={model.stay} dim={0.45} style={styles.box}>
      <AppText style={styles.text}>优惠不等人，在考虑一下吧</AppText>
      <View style={styles.buttons}>
        <PrimaryButton kind="quiet" title="去意已决" style={styles.half} onPress={model.leave} />
        <PrimaryButton title="继续购买" style={styles.half} onPress={model.stay} />
      </View>
    </Dialog>
  );
});

/** There is no order without an address, so this leads to one; the back key returns to the page. */
export const AddressNeededDialog = observer(function AddressNeededDialog({ model }: { model: SettleModel }) {
  return (
    <Dialog visible={model.isConfirmAddressShow} onBack={model.stay} dim={0.45} style={styles.box}>
      <Picture source={require('../../resource/imgs/checkout/addressNeeded.png') as number} style={styles.map} />
      <AppText style={styles.text}>您还没有收货地址，请先填写收货地址</AppText>
      <PrimaryButton title="去设置" style={styles.wide} onPress={model.addressJump} />
    </Dialog>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 28, paddingBottom: 20 },
  text: { fontSize: 15, lineHeight: 24, textAlign: 'center', color: color.text },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 24 },
  half: { flex: 1, height: 42, paddingHorizontal: 0 },
  map: { width: 162, height: 126, marginBottom: 12 },
  wide: { alignSelf: 'stretch', height: 42, marginTop: 24 },
});
