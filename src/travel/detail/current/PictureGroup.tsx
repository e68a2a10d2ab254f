import { StyleSheet, View } from 'react-native';

import { Picture } from '../../../components/base/Picture';
import { corner, room } from '../../../components/kit/theme';

/** Up to four pictures: one wide, or pairs, or one above a pair. More are not shown. */
export function PictureGroup({ pictures }: { pictures: readonly string[] }) {
  if (pictures.length === 0 || pictures.length > 4) return null;
  const isOdd = pictures.length % 2 === 1;
  return (
    <View style={styles.group}>
      {pictures.map((picture, index) => (
        <Picture key={index} source={picture} style={[styles.picture, isOdd && index === 0 ? styles.wide : styles.half]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Stretched, they would have no height on phones.
  group: { marginTop: room.xs, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: room.s },
  picture: { borderRadius: corner.inner },
  wide: { width: '100%', aspectRatio: 2 },
  half: { flexGrow: 1, flexBasis: '40%', aspectRatio: 1.4 },
});
