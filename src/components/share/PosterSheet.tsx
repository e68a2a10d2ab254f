import { Pressable, StyleSheet } from 'react-native';

import type { ShareScene } from '../../platform/wechat/types';
import { Picture } from '../base/Picture';
import { width } from '../kit/sizes';
import { corner } from '../kit/theme';
import { BottomSheet } from '../overlay/Sheet';
import { SharePanel, weChatTargets } from './ShareSheet';

type Props = {
  visible: boolean;
  onClose: () => void;
  poster: string | undefined;
  onShare: (scene: ShareScene) => void;
};

/** A poster over the whole screen, with where to share it below. */
export function PosterSheet({ visible, onClose, poster, onShare }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose} style={styles.sheet} dim={0.7}>
      <Pressable accessible={false} style={styles.room} onPress={onClose}>
        <Picture source={poster} contentFit="contain" style={styles.poster} accessibilityLabel="分享海报" />
      </Pressable>
      <SharePanel targets={weChatTargets(onShare)} onClose={onClose} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, alignSelf: 'stretch', backgroundColor: 'transparent', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  poster: { width: width * 0.856, height: width * 1.12, borderRadius: corner.card, overflow: 'hidden' },
});
