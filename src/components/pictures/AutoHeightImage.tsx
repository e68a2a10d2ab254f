import { useState, type ComponentProps } from 'react';
import { StyleSheet, type DimensionValue } from 'react-native';

import { Picture } from '../base/Picture';

type Props = Omit<ComponentProps<typeof Picture>, 'onLoad' | 'onError' | 'onLayout'> & {
  /** The height by width that such pictures mostly have: so much room is kept until this one has come. */
  usual?: number;
};

/** As wide as its style says, and as high as the picture's own proportions make it. One that does not come leaves a stand-in. */
export function AutoHeightImage({ style, usual = 0, ...props }: Props) {
  const [proportion, setProportion] = useState(usual);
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
