import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Avatar } from '../../../components/base/Avatar';
import { color, corner, room } from '../../../components/kit/theme';
import type { TourDetail } from './tourDetail';

type Props = { tour: TourDetail };

/** Over the pictures: the tour's number, and the coins that the member has earned with it. */
export function MiningStrip({ tour: { code, mining } }: Props) {
  return (
    <View style={styles.strip}>
      <AppText size="mini" tone="white">
        {code ? `产品编号：${code}` : ''}
      </AppText>
      <AppText size="mini" tone="white">{`您已挖矿:${mining.own}Mirel币`}</AppText>
    </View>
  );
}

/** Who else earns coins with it. */
export function Miners({ tour: { mining } }: Props) {
  return (
    <View style={styles.row}>
      {mining.faces.length > 0 ? (
        <>
          <View style={styles.faces}>
            {mining.faces.map((face, index) => (
              <View key={index} style={[styles.face, index > 0 && styles.overlapping]}>
                <Avatar source={face} size={25} />
              </View>
            ))}
          </View>
          <AppText size="note" tone="soft">
            等人正在挖矿
          </AppText>
        </>
      ) : null}
      <AppText size="note" tone="soft" numberOfLines={1} style={styles.total}>
        总挖矿:
        <AppText size="note" tone="warning" bold>
          {mining.total}
        </AppText>
        Mirel币
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 22,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.overPicture,
  },
  // On narrow phones the total stands below.
  row: {
    marginBottom: room.m,
    paddingHorizontal: room.l,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: room.s,
    rowGap: room.xs,
  },
  faces: { flexDirection: 'row' },
  face: { borderWidth: 1.5, borderColor: color.page, borderRadius: corner.round },
  overlapping: { marginLeft: -room.s },
  total: { marginLeft: 'auto' },
});
