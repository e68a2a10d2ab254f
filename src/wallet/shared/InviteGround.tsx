import { StyleSheet, View } from 'react-native';

import { fill } from '../../components/kit/fill';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';

/** The operator's picture behind an invitation. Its headline is at the top, so a low screen cuts it off below. */
export const InviteGround = ({ source }: { source: string }) => (
  <View style={[fill, styles.page]}>
    <AutoHeightImage source={source} placeholder={null} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  // Without the `maxWidth`, high phones make it wider than the page.
  picture: { width: '100%', maxWidth: '100%', minHeight: '100%' },
});
