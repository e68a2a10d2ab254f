/*
 * Checks FirstLoad with a small observable in place of a loader, taken from loading to failed and
 * back to loading.
 */
import { act, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { AppText } from '../../components/base/AppText';

import { FirstLoad } from './FirstLoad';

test('a form waits for the first answer, and stays while a lost one is asked for again', async () => {
  const loader = observable({ state: 'loading' as 'loading' | 'failed' });
  // runInAction makes the change a MobX action, and act lets React redraw before the next check.
  const turn = (state: typeof loader.state) => act(() => runInAction(() => (loader.state = state)));
  await render(
    <FirstLoad loader={loader}>
      <AppText>form</AppText>
    </FirstLoad>,
  );
  expect(screen.queryByText('form')).toBeNull();
  // A failure counts as an answer too, so the form opens.
  await turn('failed');
  expect(screen.getByText('form')).toBeVisible();
  await turn('loading');
  expect(screen.getByText('form')).toBeVisible();
});
