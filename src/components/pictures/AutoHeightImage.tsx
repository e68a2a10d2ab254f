import { useState, type ComponentProps } from 'react';
import { StyleSheet, type DimensionValue } from 'react-native';

import { Picture } from '../base/Picture';

/** As wide as its style says, and as high as the picture's own proportions make it. One that does not come leaves a stand-in. */
export function AutoHeightImage({ style, ...props }: Omit<ComponentProps<typeof Picture>, 'onLoad' | 'onError' | 'onLayout'>) {
  const [proportion, setProportion] = useState(0);
  const [isMissing, setMissing] = useState(false);
  const [laidOut, setLaidOut] = useState(0);
  const { width }: { width?: DimensionValue | unknown } = StyleSheet.flatten(style) ?? {};
  const points = typeof width === 'number' ? width : laidOut;
  return (
    <Picture
      placeholder={isMissing ? undefined : null}
      {...props}
      style={[style, { height: Math.max(points * (isMissing ? 0.6 : proportion), 1) }]}
      onLayout={({ nativeEvent }) => setLaidOut(nativeEvent.layout.width)}
      onLoad={({ source }) => {
        setMissing(false);
        setProportion(source.width > 0 ? source.height / source.width : 0);
      }}
      onError={() => setMissing(true)}
    />
  );
}
