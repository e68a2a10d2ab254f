import { act, render, screen } from '@testing-library/react-native';

import { AppText } from '../base/AppText';
import { PageHold } from '../base/PageHold';
import { SwipeRow } from '../lists/SwipeRow';

const touch = {
  touchHistory: { touchBank: [], numberActiveTouches: 0, indexOfSingleActiveTouch: -1, mostRecentTimeStamp: 1 },
  persist() {},
};

type Handlers = Record<'onResponderGrant' | 'onResponderRelease', (event: object) => void>;

test('a page stands still while one of its rows is drawn aside', () => {
  const hold = jest.fn();
  const page = (...rows: string[]) => (
    <PageHold value={hold}>
      {rows.map((name) => (
        <SwipeRow key={name} isOpen={false} onOpen={() => undefined} action={null}>
          <AppText>{name}</AppText>
        </SwipeRow>
      ))}
    </PageHold>
  );
  render(page('drawn', 'other'));
  const [row] = screen.UNSAFE_root.findAll(
    ({ type, props }: { type: unknown; props: object }) => type === 'View' && 'onResponderGrant' in props,
  );
  const { onResponderGrant: take, onResponderRelease: leave } = row!.props as Handlers;
  act(() => take(touch));
  screen.rerender(page('drawn'));
  expect(hold).toHaveBeenLastCalledWith(true);
  act(() => leave(touch));
  expect(hold).toHaveBeenLastCalledWith(false);
  act(() => take(touch));
  screen.unmount();
  expect(hold).toHaveBeenLastCalledWith(false);
});
