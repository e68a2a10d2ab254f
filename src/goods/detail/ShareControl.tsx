/*
 * Wraps its children in a SharePosterModal and feeds that from a GoodsShare, so the caller only
 * brings the look of the control.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { SharePosterModal } from '../../components/share/SharePosterModal';
import type { GoodsShare } from '../share/GoodsShare';

type Props = { share: GoodsShare; style?: StyleProp<ViewStyle>; children: ReactNode };

export const ShareControl = observer(function ShareControl({ share, style, children }: Props) {
  // slice reads the whole observable array and hands over a plain copy, so a picture added by
  // fetchSecond draws this again.
  return (
    <SharePosterModal
      style={style}
      getShareMiniData={share.getCard}
      shareModalData={share.shareImages.slice()}
      shareUseImage={share.shareUseImage}
      onSnapToItem={() => void share.fetchSecond()}
    >
      {children}
    </SharePosterModal>
  );
});
