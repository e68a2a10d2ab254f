import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Touch } from '../../components/base/Touch';
import { CheckBox } from '../../components/forms/CheckMark';
import { Stepper } from '../../components/forms/Stepper';
import { fitPx } from '../../components/kit/sizes';
import { color, type } from '../../components/kit/theme';
import type { CartItem } from './cartItem';
import type { CartModel } from './CartModel';

export const CartLine = observer(function CartLine({ line, model }: { line: CartItem; model: CartModel }) {
  const mark = () => model.toggle(line);
  const leaving = model.deleting.isBusy(line.cartId);
  return (
    <View style={[styles.card, leaving && styles.leaving]} pointerEvents={leaving ? 'none' : 'auto'}>
      <View style={styles.row}>
        <CheckBox checked={line.isChecked} label={line.supplier} onPress={mark} />
        <Icon name="store" size={16} />
        <AppText numberOfLines={1} style={styles.supplier}>
          {line.supplier}
        </AppText>
      </View>
      <View style={styles.row}>
        <CheckBox checked={line.isChecked} label={line.name} onPress={mark} />
        <Touch accessibilityLabel={`查看${line.name}`} activeOpacity={0.9} onPress={() => model.openGoods(line)}>
          <Picture source={line.picture} style={styles.cover} />
        </Touch>
        <View style={styles.texts}>
          <View style={styles.head}>
            <AppText numberOfLines={2} style={styles.name}>
              {line.name}
            </AppText>
            <Touch
              accessibilityLabel={`删除${line.name}`}
              hitSlop={8}
              style={styles.trash}
              onPress={() => void model.remove(line)}
            >
              <Icon name="trash-2" size={18} tone="hint" />
            </Touch>
          </View>
          {line.spec ? (
            <AppText numberOfLines={1} style={styles.spec}>
              {line.spec}
            </AppText>
          ) : null}
          <View style={styles.foot}>
            <Price amount={line.price} style={styles.price} />
            <Stepper value={line.number} onReduce={() => model.reduce(line)} onAdd={() => model.add(line)} />
          </View>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginTop: 12, paddingBottom: 14, borderRadius: 12, backgroundColor: color.card },
  leaving: { opacity: 0.4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  supplier: { flex: 1, marginLeft: 6, marginRight: 12, ...type.note, fontWeight: '600', color: color.text },
  cover: { width: fitPx(184), height: fitPx(184), borderRadius: 8 },
  texts: { flex: 1, minHeight: 92, marginLeft: 8, marginRight: 12 },
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  name: { flex: 1, ...type.body, color: color.text },
  trash: { width: 26, height: 20, alignItems: 'flex-end' },
  spec: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    ...type.mini,
    color: color.hint,
    backgroundColor: color.fill,
  },
  // On narrow phones the stepper goes below a long price, which is never cut.
  foot: {
    marginTop: 'auto',
    paddingTop: 4,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    columnGap: 4,
  },
  price: { flexGrow: 1 },
});
