/*
 * Checks that a progress given through the ref is clamped and then moves the slider.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { ScrollProgressBar, type ScrollProgress } from './ScrollProgressBar';

// The slider's way is 40 - 15 = 25, so 0.5 gives a margin of 12.5 and 1.7 gives 25.
test.each([
  [0.5, 0.5],
  [1.7, 1],
  [-0.2, 0],
  [undefined, 0],
])('progress %s puts the slider at %s of its way', async (value, place) => {
  const bar = createRef<ScrollProgress>();
  await render(<ScrollProgressBar ref={bar} width={40} sliderWidth={15} />);
  await act(async () => bar.current!.updateProgress(value));
  const track = screen.toJSON() as { children: { props: object }[] };
  expect(track.children[0]!.props).toMatchObject({ style: { marginLeft: 25 * place } });
});
