import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { after } from '../../core/screen/viewTimers';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { fill } from '../kit/fill';
import { corner, useColors } from '../kit/theme';

/** Quick answers come without it, so that their pages do not flicker. */
const patience = 250;

/** Covers its parent, and takes its taps, while something is on its way. It is seen only when that takes long. */
export function LoadingView({ isShow = false }: { isShow?: boolean }) {
  return isShow ? <Cover /> : null;
}

function Cover() {
  const glow = `${useColors().card}B3`;
  const [isSeen, setSeen] = useState(false);
  useEffect(() => after(patience, () => setSeen(true)), []);
  return (
    // Phones leave out a view that draws nothing, and its taps reach what lies below, unless it is told to stay.
    <View collapsable={false} style={styles.cover} accessibilityRole="progressbar" accessibilityLabel="努力加载中..">
      {isSeen ? (
        <View style={[styles.light, { backgroundColor: glow, boxShadow: `0 0 40px 36px ${glow}` }]}>
          <Picture source={require('../../resource/icons/Loading.gif') as number} style={styles.picture} />
          <AppText size="note" tone="hint" style={styles.text}>
            努力加载中..
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...fill, alignItems: 'center', justifyContent: 'center' },
  // Sets it off from what lies below, which stays as it is.
  light: { alignItems: 'center', borderRadius: corner.round },
  picture: { width: 81.5, height: 70 },
  text: { marginTop: 5 },
});
