import { useImperativeHandle, useState, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

export type ProgressBarHandle = { updateProgress: (share: number) => void };

type Props = {
  /** The track: its size, background and corners. */
  style?: StyleProp<ViewStyle>;
  /** The share to start with; later ones go through `updateProgress`. */
  progress?: number;
  progressColor?: string;
  ref?: Ref<ProgressBarHandle>;
};

export function ProgressBar({ style, progress = 0, progressColor = 'blue', ref }: Props) {
  const [share, setShare] = useState(progress);
  useImperativeHandle(ref, () => ({ updateProgress: setShare }), []);
  return (
    <View style={style} accessibilityRole="progressbar">
      <View style={{ width: `${share * 100}%`, height: '100%', backgroundColor: progressColor }} />
    </View>
  );
}
