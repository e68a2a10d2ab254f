import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavigator } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';

type Props = { title?: string; rightElment?: ReactNode; leftElment?: ReactNode; onBackPress?: () => void };

export function NavBar({ title, rightElment, leftElment, onBackPress }: Props) {
  const navigator = useNavigator();
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {leftElment === undefined ? (
          <Touch accessibilityLabel="返回" onPress={onBackPress ?? navigator.pop} style={styles.back}>
            <AppText>‹</AppText>
          </Touch>
        ) : (
          leftElment
        )}
      </View>
      <AppText style={styles.title}>{title}</AppText>
      <View style={styles.side}>{rightElment}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { width: 80 },
  back: { width: 40, height: 40, justifyContent: 'center', paddingLeft: 15 },
  title: { fontSize: 18 },
});
