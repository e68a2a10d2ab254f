import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { fill } from '../../components/kit/fill';

const drawn = document.querySelector<SVGElement>('#launch svg');

/** The picture that the page has drawn already moves in here: drawing it once more would hold up the start. */
export function LaunchPicture(_: { ofEdition: () => number }) {
  const place = useRef<View>(null);
  useLayoutEffect(() => {
    if (!drawn) return;
    drawn.style.cssText = 'width:100%;height:100%';
    (place.current as unknown as HTMLElement).append(drawn);
  }, []);
  return <View ref={place} style={fill} />;
}
