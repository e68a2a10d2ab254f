import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Touch } from '../base/Touch';
import { BarIcon } from '../detail/BarButton';
import type { PageShare } from './PageShare';

type Props = {
  share: PageShare;
  /** In place of the icon for bars. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Opens what its page shares. Without WeChat it is not there. */
export const ShareButton = observer(function ShareButton({ share, children, style }: Props) {
  if (!share.isInstalled) return null;
  return (
    <Touch style={style} accessibilityLabel="分享" hitSlop={children ? 12 : 6} onPress={() => void share.open()}>
      {children ?? <BarIcon icon="share-2" />}
    </Touch>
  );
});
