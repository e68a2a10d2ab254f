import { StyleSheet } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { room, type ColorName } from '../kit/theme';

type Props = {
  title: string;
  /** Leaves things as they were, or only leads on. */
  quiet?: boolean;
  tone?: ColorName;
  onPress: () => void;
};

/** A word at the end of a bar: what a form ends with, or the way to a page beside this one. */
export const BarWord = ({ title, quiet = false, tone = quiet ? 'soft' : 'accentText', onPress }: Props) => (
  <Touch hitSlop={8} style={styles.word} onPress={onPress}>
    <AppText size="body" tone={tone} bold={!quiet}>
      {title}
    </AppText>
  </Touch>
);

const styles = StyleSheet.create({ word: { height: 40, paddingHorizontal: room.l, justifyContent: 'center' } });
