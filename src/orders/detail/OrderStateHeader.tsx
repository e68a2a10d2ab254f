import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { ActionBar } from '../../components/bars/ActionBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color, gradients } from '../../components/kit/theme';



export function OrderStateBar() {
  return (
    <View style={{ backgroundColor: color.buy }}>
      <ActionBar title="订单详情" titleColor={color.white} backgroundColor={color.clear} bottomLineHeight={0} />
    </View>
  );
}

const statePictures: Record<number, (() => number) | undefined> = {
  0: () => require('../../resource/imgs/orders/state0.png') as number,
  1: () => require('../../resource/imgs/orders/state1.png') as number,
  3: () => require('../../resource/imgs/orders/state3.png') as number,
  4: () => require('../../resource/imgs/orders/state4.png') as number,
};

/** How far the order has come. */
export function OrderStateHeader({ title, orderState }: { title: string; orderState: number }) {
  const picture = statePictures[orderState]?.();
  return (
    <LinearGradient colors={[...gradients.state, color.page]} locations={[0, 0.55, 1]} style={styles.header}>
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      {picture ? (
        <View style={styles.disc}>
          <Picture source={picture} style={styles.picture} />
        </View>
      ) : null}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  header: { height: 124, flexDirection: 'row', paddingHorizontal: 24, paddingTop: 18 },
  title: { flex: 1, marginTop: 14, fontSize: 22, fontWeight: '700', color: color.white },
  disc: {
    width: 66,
    height: 66,
    borderRadius: 33,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  picture: { width: 46, height: 46 },
});
