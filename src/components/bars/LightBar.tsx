/*
 * Draws title and arrow in white on a BarFrame without a background; a light arrow with no light
 * strip is BarFrame's cue for light status bar signs.
 */
import { AppText } from '../base/AppText';
import { color, type } from '../kit/theme';
import { BarFrame, type BarSlots } from './BarFrame';

/** A bar in white, on whatever lies behind it. */
export function LightBar({ title, ...slots }: BarSlots & { title: string }) {
  return (
    <BarFrame {...slots} arrowColor={color.white}>
      <AppText accessibilityRole="header" numberOfLines={1} style={titleStyle}>
        {title}
      </AppText>
    </BarFrame>
  );
}

const titleStyle = { ...type.title, fontWeight: '500', color: color.white } as const;
