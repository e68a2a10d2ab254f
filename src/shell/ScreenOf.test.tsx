import { fireEvent, render, screen } from '@testing-library/react-native';

import { createTestApp } from '../../test/testApp';
import { AppText } from '../components/base/AppText';
import { ServicesContext } from '../core/screen/contexts';
import { RouteScreen } from './RouteScreen';
import { ScreenLookup } from './screenLookup';

jest.mock('../components/bars/NavBar', () => ({ NavBar: () => null }));

test('a screen whose script does not come can be fetched again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const app = createTestApp();
  const lookup = jest
    .fn()
    .mockImplementationOnce(() => Promise.reject(new Error('offline')))
    .mockImplementationOnce(() => Promise.resolve(() => <AppText>here</AppText>));
  await render(
    <ServicesContext value={app}>
      <ScreenLookup value={lookup}>
        <RouteScreen route={app.stack.route('sign')} />
      </ScreenLookup>
    </ServicesContext>,
  );
  await screen.findByText('网络出现问题啦, 请检查网络');
  fireEvent.press(screen.getByText('点击刷新'));
  await screen.findByText('here');
});
