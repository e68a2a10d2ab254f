import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

import { HtmlFrame } from './HtmlFrame';

let mockProps: WebViewProps;
jest.mock('react-native-webview', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    WebView: (props: WebViewProps) => {
      mockProps = props;
      return <View testID="page" />;
    },
  };
});

test.each([
  ['untouched', false, 'https://a.cn', 0],
  ['tapped', true, 'https://a.cn', 1],
  ['tapped', true, 'intent://a.cn', 0],
])('a page that is %s (%s) and leads to %s opens %d times', (_, tapped, url, opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  render(<HtmlFrame html="<p>x</p>" onMessage={() => undefined} />);
  if (tapped) fireEvent(screen.getByTestId('page'), 'touchStart');
  const request = { url, isTopFrame: true } as Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];
  expect(mockProps.onShouldStartLoadWithRequest!(request)).toBe(false);
  expect(open).toHaveBeenCalledTimes(opened);
});
