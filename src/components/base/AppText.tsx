import { Text, type TextProps } from 'react-native';

import { type, useColors, type ColorName, type TypeName } from '../kit/theme';

export type AppTextProps = TextProps & { size?: TypeName; tone?: ColorName; bold?: boolean };

const bolder = { fontWeight: '600' } as const;

/** Texts keep their designed size whatever the phone's font setting says. */
export function AppText({ size, tone, bold, style, ...props }: AppTextProps) {
  const colors = useColors();
  const named = size || tone || bold ? [size && type[size], { color: colors[tone ?? 'text'] }, bold && bolder, style] : style;
  return <Text allowFontScaling={false} {...props} style={named} />;
}
