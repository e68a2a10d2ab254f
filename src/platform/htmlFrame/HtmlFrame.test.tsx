import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Linking } from 'react-native';
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview';

import { backButton } from '../backButton/backButton';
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

test('the back key leaves a film that covers the app, and only then the page', () => {
  const leavePage = jest.fn();
  let pressBack: () => unknown = leavePage;
  jest.spyOn(backButton, 'listen').mockImplementation((handler) => {
    pressBack = handler;
    return () => {
      pressBack = leavePage;
    };
  });
  const hear = jest.fn();
  render(<HtmlFrame html="<p>x</p>" onMessage={hear} />);
  const injectJavaScript = jest.fn();
  (mockProps as { ref?: RefObject<object> }).ref!.current = { injectJavaScript };

  let change: () => void = () => undefined;
  const page = { fullscreenElement: {}, addEventListener: (_: string, handler: () => void) => (change = handler) };
  const bridge = { postMessage: (data: string) => mockProps.onMessage!({ nativeEvent: { data } } as WebViewMessageEvent) };
  new Function('document', 'ReactNativeWebView', mockProps.injectedJavaScript!)(page, bridge);
  act(() => change());
  act(() => void pressBack());
  expect([injectJavaScript.mock.calls.length, leavePage.mock.calls.length]).toEqual([1, 0]);
  act(() => void pressBack());
  expect([leavePage.mock.calls.length, hear.mock.calls.length]).toEqual([1, 0]);
});
