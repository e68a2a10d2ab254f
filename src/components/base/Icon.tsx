import Svg, { Path } from 'react-native-svg';

import { iconPaths } from '../kit/iconPaths';
import { useColors } from '../kit/theme';
import type { IconProps } from './iconProps';

/** A line icon in any colour. Names: kit/iconPaths. */
export function Icon({ name, size = 20, tone = 'text', tint, filled = false, within, strokeWidth = 2, style }: IconProps) {
  const colors = useColors();
  const ink = tint ?? colors[tone];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path
        d={iconPaths[name]}
        fill={within ? colors[within] : filled ? ink : 'none'}
        stroke={ink}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
