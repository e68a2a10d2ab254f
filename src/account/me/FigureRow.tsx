import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fittedSize } from '../../components/kit/fittedSize';
import { width } from '../../components/kit/sizes';
import { color, gradients, room, type } from '../../components/kit/theme';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import type { PersonalCenterModel } from './PersonalCenterModel';

type FigureProps = { label: string; value: string; onPress?: () => void };

/** What the member owns. */
export const FigureRow = observer(function FigureRow({ model }: { model: PersonalCenterModel }) {
  return (
    <View style={styles.row}>
      <Picture source={require('../../resource/imgs/userCenter/personal.png') as number} style={fill} contentFit="fill" />
      {IS_SHOW_WX_MINI ? (
        <Figure label="佣金(元)" value={model.figure('balance')} onPress={() => model.open({ id: 'commission' })} />
      ) : null}
      <Figure label="Vesk豆(个)" value={model.figure('ico')} />
      <Figure label="优惠券(张)" value={model.figure('coupon')} onPress={() => model.open({ id: 'cardVoucher' })} />
    </View>
  );
});

const widest = width / 3 - 16;

function Figure({ label, value, onPress }: FigureProps) {
  return (
    <Touch disabled={!onPress} accessibilityRole={onPress ? 'button' : 'text'} style={styles.figure} onPress={onPress}>
      <AppText numberOfLines={1} style={[styles.value, { fontSize: fittedSize(value, widest, 22) }]}>
        {value}
      </AppText>
      <AppText style={styles.label}>{label}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 80,
    marginTop: -46,
    marginHorizontal: room.m,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: gradients.gold[0],
  },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  value: { lineHeight: 28, fontWeight: '700', color: color.onGold },
  label: { marginTop: 2, ...type.note, color: color.soft },
});
