import { ScrollView, StyleSheet, View } from 'react-native';

import { gScreen } from '../../core/env/device';
import { NavBar } from '../bars/NavBar';
import { color } from '../kit/theme';
import { AutoHeightImage } from './AutoHeightImage';

/** A page that is a picture, or several below each other. */
export function LongPicturePage({ title, pictures }: { title?: string; pictures: readonly (string | number)[] }) {
  return (
    <View style={styles.page}>
      <NavBar title={title} />
      <ScrollView>
        {pictures.map((picture) => (
          <AutoHeightImage key={picture} source={picture} style={styles.picture} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page }, picture: { width: gScreen.width } });
