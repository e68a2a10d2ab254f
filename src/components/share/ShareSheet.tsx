import { StyleSheet, View } from 'react-native';

import type { ShareScene } from '../../platform/wechat/types';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import { BottomSheet } from '../overlay/Sheet';
import { ShareTarget, type ShareIcon } from './ShareTarget';

export type ShareTargetRow = { text: string; icon: ShareIcon; onPress: () => void };
/** Where in WeChat a picture or a link goes. */
export const weChatTargets = (onShare: (scene: ShareScene) => void): ShareTargetRow[] => [
  { text: '微信好友', icon: 'chat', onPress: () => onShare('session') },
  { text: '朋友圈', icon: 'moments', onPress: () => onShare('timeline') },
];

type PanelProps = { targets: readonly ShareTargetRow[]; onClose: () => void };

/** Where to share to. Each target closes the sheet before it acts. */
export function ShareSheet({ visible, ...panel }: PanelProps & { visible: boolean }) {
  return (
    <BottomSheet visible={visible} onClose={panel.onClose}>
      <SharePanel {...panel} />
    </BottomSheet>
  );
}

export function SharePanel({ targets, onClose }: PanelProps) {
  return (
    <View style={styles.panel}>
      <View style={styles.targets}>
        {targets.map(({ text, icon, onPress }) => (
          <ShareTarget
            key={text}
            text={text}
            icon={icon}
            onPress={() => {
              onClose();
              onPress();
            }}
          />
        ))}
      </View>
      <Touch style={styles.cancel} onPress={onClose}>
        <AppText style={styles.cancelText}>取消</AppText>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: color.card },
  targets: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 24 },
  cancel: { height: 50, alignItems: 'center', justifyContent: 'center', borderTopWidth: 6, borderColor: color.line },
  cancelText: { ...type.body, color: color.text },
});
