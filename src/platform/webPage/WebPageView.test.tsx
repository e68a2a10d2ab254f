import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

import { HtmlFrame } from '../htmlFrame/HtmlFrame';
import { WebPageView } from './WebPageView';

let mockProps: WebViewProps;
let mockOpened = 0;
jest.mock('react-native-webview', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  return {
    WebView: (props: WebViewProps) => {
      mockProps = props;
      useEffect(() => void mockOpened++, []);
      return props.renderError?.('', 0, '') ?? null;
    },
  };
});

beforeEach(() => {
  mockOpened = 0;
});

test('a page that did not come offers to try again', () => {
  render(<WebPageView url="https://a.cn" renderFailure={(retry) => <Text onPress={retry}>再试</Text>} />);
  fireEvent.press(screen.getByText('再试'));
  expect(mockOpened).toBe(2);
});

test.each([
  ['page', <WebPageView key="1" url="https://a.cn" renderFailure={() => null} />],
  ['text', <HtmlFrame key="2" html="<p>x</p>" onMessage={() => undefined} />],
])('a %s that the phone has ended is opened anew, but not for ever', (_, view) => {
  render(view);
  const { onContentProcessDidTerminate, onRenderProcessGone } = mockProps as Record<string, () => void>;
  act(() => onContentProcessDidTerminate!());
  act(() => onRenderProcessGone!());
  expect(mockOpened).toBe(3);
  for (let end = 0; end < 9; end++) act(() => (mockProps as Record<string, () => void>).onContentProcessDidTerminate!());
  expect(mockOpened).toBe(5);
});
