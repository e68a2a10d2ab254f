import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useModel } from '../../core/screen/useModel';
import { Touch } from '../base/Touch';
import { Dialog } from '../overlay/Sheet';
import { ShareCarousel } from './ShareCarousel';
import { SharePoster, type GetShareCard } from './SharePoster';

type Props = {
  /** The icon that the member taps. Without WeChat it is not drawn. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Fetches the card for picture number 1; undefined when there is none. */
  getShareMiniData?: GetShareCard;
  /** Addresses of the pictures to choose from. */
  shareModalData?: readonly string[];
  /** The picture on the card. */
  shareUseImage?: string;
  /** Told 2 when the member takes hold of the pictures: time to fetch the second one. */
  onSnapToItem?: (picture: number) => void;
};

export const SharePosterModal = observer(function SharePosterModal({
  children,
  style,
  getShareMiniData,
  shareModalData = [],
  shareUseImage,
  onSnapToItem,
}: Props) {
  const share = useModel((context) => new SharePoster(context));
  if (!share.isInstalledWX) return null;
  return (
    <>
      <Touch style={style} accessibilityLabel="分享" onPress={() => void share.open(getShareMiniData)}>
        {children}
      </Touch>
      <Dialog visible={share.isShowShareDialog} onClose={share.close} style={frame} dim={0.7}>
        <ShareCarousel
          pictures={shareModalData}
          onDrag={() => onSnapToItem?.(2)}
          onClose={share.close}
          onSave={(picture) => void share.save(picture)}
          onShare={() => void share.shareToFriend(shareUseImage)}
        />
      </Dialog>
    </>
  );
});

const frame = { width: '100%', borderRadius: 0, backgroundColor: 'transparent' } as const;
