import { StyleSheet } from 'react-native';

import { Scroll } from '../base/Scroll';
import { gScreen } from '../../core/env/device';
import { Page } from '../bars/Page';
import { AutoHeightImage } from './AutoHeightImage';

/** A page that is a picture, or several below each other. */
export function LongPicturePage({ title, pictures }: { title?: string; pictures: readonly (string | number)[] }) {
  return (
    <Page title={title}>
      <Scroll flush>
        {pictures.map((picture) => (
          <AutoHeightImage key={picture} source={picture} style={styles.picture} />
        ))}
      </Scroll>
    </Page>
  );
}

const styles = StyleSheet.create({ picture: { width: gScreen.width } });
