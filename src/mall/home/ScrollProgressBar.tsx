/*
 * Draws a track with a slider that is moved through a ref instead of a prop. Whoever holds the ref
 * calls updateProgress, the clamped value goes into state, and the state sets the slider's left
 * margin. So a scrolling parent need not render itself again.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { View } from 'react-native';
import { color } from '../../components/kit/theme';

export type ScrollProgress = { updateProgress(value?: number): void };

type Props = {
  width?: number;
  sliderWidth?: number;
  height?: number;
  backgroundColor?: string;
  sliderBackgroundColor?: string;
  ref?: Ref<ScrollProgress>;
};

/** A small slider that shows how far a row has been scrolled, from 0 to 1. */
export function ScrollProgressBar({
  width = 40,
  sliderWidth = 15,
  height = 3,
  backgroundColor = color.mark,
  sliderBackgroundColor = color.accent,
  ref,
}: Props) {
  const [progress, setProgress] = useState(0);
  // A call without a value puts the slider back at its start.
  useImperativeHandle(ref, () => ({
    updateProgress: (value = 0) => setProgress(Math.min(Math.max(value, 0), 1)),
  }));
  const borderRadius = height / 2;
  // At 1 the margin is 40 - 15 = 25, and the slider ends where the track does.
  return (
    <View accessible role="progressbar" aria-valuenow={progress} style={{ width, height, borderRadius, backgroundColor }}>
      <View
        style={{
          width: sliderWidth,
          height,
          borderRadius,
          backgroundColor: sliderBackgroundColor,
          marginLeft: (width - sliderWidth) * progress,
        }}
      />
    </View>
  );
}
