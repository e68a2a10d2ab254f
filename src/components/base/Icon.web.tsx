import { StyleSheet } from 'react-native';
import type { CSSProperties } from 'react';

import { iconPaths } from '../kit/iconPaths';
import { useColors } from '../kit/theme';
import type { IconProps } from './iconProps';

/** The browser draws paths by itself. */
export function Icon({ name, size = 20, tone = 'text', tint, filled = false, within, strokeWidth = 2, style }: IconProps) {
  const colors = useColors();
  const ink = tint ?? colors[tone];
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      aria-hidden
      fill={within ? colors[within] : filled ? ink : 'none'}
      stroke={ink}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ flexShrink: 0, ...(StyleSheet.flatten(style) as CSSProperties) }}
    >
      <path d={iconPaths[name]} />
    </svg>
  );
}
