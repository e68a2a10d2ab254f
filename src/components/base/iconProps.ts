import type { StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '../kit/iconPaths';
import type { ColorName } from '../kit/theme';

export type IconProps = {
  name: IconName;
  size?: number;
  tone?: ColorName;
  /** A colour that comes from outside; otherwise name a role in `tone`. */
  tint?: string;
  filled?: boolean;
  /** The colour inside the lines, where it is another. */
  within?: ColorName;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};
