import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { color, room } from '../../components/kit/theme';
import type { CaseBase } from './customCase';

/** Over the lower edge of an example's picture. */
export const CaseBand = ({ type, from, people, satisfaction }: CaseBase) => (
  <View style={styles.band}>
    <AppText size="mini" tone="white">{`${type} | ${from}`}</AppText>
    <AppText size="mini" tone="white">{`${people}人出游 | ${satisfaction}满意`}</AppText>
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: room.m,
    paddingVertical: 3,
    backgroundColor: color.overPicture,
  },
});
