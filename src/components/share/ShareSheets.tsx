import { observer } from 'mobx-react-lite';
import { Pressable } from 'react-native';

import { Picture } from '../base/Picture';
import { Dialog } from '../overlay/Sheet';
import type { PageShare } from './PageShare';
import { PosterSheet } from './PosterSheet';
import { ShareCarousel } from './ShareCarousel';
import { ShareSheet, type ShareTargetRow } from './ShareSheet';

/** The sheets of a page that shares: where to, the poster or pictures, and the coins for it. */
export const ShareSheets = observer(function ShareSheets({ share }: { share: PageShare }) {
  const { sheet, ways, close } = share;
  const targets: ShareTargetRow[] = [{ text: '微信好友', icon: 'chat', onPress: () => void share.shareCard() }];
  if (ways.link) targets.push({ text: '朋友圈', icon: 'moments', onPress: () => void share.shareLink() });
  if (ways.poster) targets.push({ text: '海报', icon: 'poster', onPress: () => void share.showPoster() });
  return (
    <>
      <ShareSheet visible={sheet === 'ways'} onClose={close} targets={targets} />
      <PosterSheet
        visible={sheet === 'poster'}
        onClose={close}
        poster={share.poster}
        onShare={(scene) => void share.sharePoster(scene)}
      />
      <Dialog visible={sheet === 'pictures'} onClose={close} style={bare} dim={0.85}>
        <ShareCarousel
          pictures={ways.pictures?.() ?? []}
          onDrag={() => ways.onDrag?.()}
          onClose={close}
          onSave={(picture) => void share.save(picture)}
          onShare={() => void share.shareCard()}
        />
      </Dialog>
      <Dialog visible={sheet === 'reward'} onClose={close} style={bare} dim={0.7}>
        <Pressable accessibilityLabel="分享奖励" style={reward} onPress={close}>
          <Picture source={require('../../resource/imgs/share/reward.png') as number} style={rewardPicture} />
        </Pressable>
      </Dialog>
    </>
  );
});

const bare = { width: '100%', borderRadius: 0, backgroundColor: 'transparent' } as const;
const reward = { alignItems: 'center' } as const;
const rewardPicture = { width: 285, height: 300 };
