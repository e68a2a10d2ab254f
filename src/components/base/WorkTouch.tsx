import { useState } from 'react';

import { Touch, type TouchProps } from './Touch';

export type WorkTouchProps = Omit<TouchProps, 'onPress'> & { onPress: () => void | Promise<unknown> };

/** A button too small for a spinner: it stays pale until what its tap has begun is done. */
export function WorkTouch({ onPress, style, ...props }: WorkTouchProps) {
  const [isWorking, setWorking] = useState(false);
  const press = async () => {
    const work = onPress();
    if (!work) return;
    setWorking(true);
    await work;
    setWorking(false);
  };
  return <Touch {...props} aria-busy={isWorking} style={[style, isWorking && { opacity: 0.4 }]} onPress={() => void press()} />;
}
