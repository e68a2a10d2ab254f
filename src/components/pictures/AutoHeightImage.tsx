import { useState, type ComponentProps } from 'react';

import { Picture } from '../base/Picture';

type Props = Omit<ComponentProps<typeof Picture>, 'onLoad' | 'onError'> & {
  /** The height by width that such pictures mostly have: so much room is kept until this one has come. */
  usual?: number;
};

/** As wide as its style says, and as high as the picture's own proportions make it. One that does not come leaves a stand-in. */
export function AutoHeightImage({ style, usual = 0, ...props }: Props) {
  const [proportion, setProportion] = useState(usual);
  const [isMissing, setMissing] = useState(false);
  const shown = isMissing ? 0.6 : proportion;
  return (
    <Picture
      placeholder={isMissing ? undefined : null}
      {...props}
      style={[style, shown > 0 ? { aspectRatio: 1 / shown } : { height: 1 }]}
      onLoad={({ source }) => {
        setMissing(false);
        setProportion(source.width > 0 ? source.height / source.width : 0);
      }}
      onError={() => setMissing(true)}
    />
  );
}
