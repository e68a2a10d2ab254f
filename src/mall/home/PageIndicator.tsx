import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '../../components/base/AppText';

type Props = {
  /** The current page, from 0. */
  initPage?: number;
  maxPage?: number;
  style?: StyleProp<ViewStyle>;
};

export function PageIndicator({ initPage = 0, maxPage = 1, style }: Props) {
  return (
    <View style={[styles.box, style]}>
      <AppText style={styles.text}>{`${initPage + 1}/${maxPage}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // Phones would squeeze it into a box lower than its line.
  text: { flexShrink: 0, fontSize: 10, color: 'black' },
});
