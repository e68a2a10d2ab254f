import { StyleSheet } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { room } from '../../../components/kit/theme';

/** In place of the rooms of a hotel that has none. */
export const SoldOutNote = ({ text = '该酒店由艺龙提供已经卖光了，\n请过会儿再来看看哦' }: { text?: string }) => (
  <AppText size="body" tone="hint" style={styles.note}>
    {text}
  </AppText>
);

const styles = StyleSheet.create({ note: { paddingVertical: room.xxl, textAlign: 'center' } });
