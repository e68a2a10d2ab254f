import { StyleSheet } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { room } from '../kit/theme';

type Props = { title: string; /** Leaves things as they were. */ quiet?: boolean; onPress: () => void };

/** What a form or a choice ends with, in its bar. */
export const BarWord = ({ title, quiet = false, onPress }: Props) => (
  <Touch hitSlop={8} style={styles.word} onPress={onPress}>
    <AppText size="body" tone={quiet ? 'soft' : 'accentText'} bold={!quiet}>
      {title}
    </AppText>
  </Touch>
);

const styles = StyleSheet.create({ word: { height: 40, paddingHorizontal: room.l, justifyContent: 'center' } });
