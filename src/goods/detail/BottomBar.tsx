import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Badge } from '../../components/base/Badge';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import type { GoodsDetail } from '../shared/goodsRecord';
import { buyLabel, shareLabel } from './buyLabel';
import type { GoodsDetailModel } from './GoodsDetailModel';
import { ShareControl } from './ShareControl';

type Props = { model: GoodsDetailModel; goods: GoodsDetail };

export const BottomBar = observer(function BottomBar({ model, goods }: Props) {
  const { bottom } = useSafeAreaInsets();
  const shopper = { ...goods, isMember: model.isMember, comeFromFree: model.comeFromFree };
  const buy = buyLabel(shopper);
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <View style={styles.row}>
        <Touch style={styles.place} onPress={model.goHome}>
          <Picture source={require('../../resource/imgs/goods/home.png') as number} style={styles.icon} />
          <AppText style={styles.placeText}>首页</AppText>
        </Touch>
        {model.goodsIsFlash ? null : (
          <Touch style={styles.place} onPress={model.goCart}>
            <Picture source={require('../../resource/imgs/goods/cart.png') as number} style={styles.icon} />
            <AppText style={styles.placeText}>购物车</AppText>
            <Badge count={goods.cartTotal} style={styles.badge} />
          </Touch>
        )}
        <View style={styles.actions}>
          <ShareControl share={model.share} style={styles.half}>
            <ActionLabel {...shareLabel(shopper)} style={styles.share} />
          </ShareControl>
          <Touch style={styles.half} onPress={model.clickBuyAction}>
            <ActionLabel {...buy} style={buy.isOff ? styles.off : styles.buy} />
          </Touch>
        </View>
      </View>
    </View>
  );
});

function ActionLabel({ text, amount, style }: { text: string; amount?: string; style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.action, style]}>
      <AppText style={styles.actionText}>{text}</AppText>
      {amount ? <AppText style={styles.actionAmount}>{amount}</AppText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.card, boxShadow: '0 -1px 8px rgba(0,0,0,0.05)' },
  row: { height: 49, paddingHorizontal: 8, flexDirection: 'row', alignItems: 'center' },
  place: { width: 54, height: 49, alignItems: 'center', justifyContent: 'center', gap: 2 },
  icon: { width: 22, height: 22 },
  placeText: { fontSize: 10, color: color.soft },
  badge: { position: 'absolute', top: 0, left: 30 },
  actions: { flex: 1, height: 41, marginLeft: 8, borderRadius: 20.5, flexDirection: 'row', overflow: 'hidden' },
  half: { flex: 1 },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  share: { backgroundColor: color.cart },
  buy: { backgroundColor: color.buy },
  off: { backgroundColor: color.off },
  actionText: { fontSize: 15, lineHeight: 19, fontWeight: '600', color: color.white },
  actionAmount: { fontSize: 11, lineHeight: 14, color: color.white },
});
