import { render, screen } from '@testing-library/react-native';

import { FooterIndicator } from './Indicators';
import { ErrorPage, NoDataView } from './NoDataView';

test.each([
  [{ loading: true, hasMore: false }, false],
  [{ loading: false, hasMore: true }, false],
  [{ loading: false, hasMore: false }, true],
])('the end of a list, %j', (state, ended) => {
  render(<FooterIndicator {...state} />);
  expect(screen.queryByText('没有更多了') !== null).toBe(ended);
});

test('an empty view offers a way on, an empty order list does not', () => {
  const buttonStyle = { onPress: jest.fn() };
  render(<NoDataView buttonStyle={buttonStyle} />);
  expect(screen.getByText('去首页看看')).toBeTruthy();
  screen.rerender(<NoDataView order={1} buttonStyle={buttonStyle} />);
  expect(screen.queryByText('去首页看看')).toBeNull();
  screen.unmount();
  render(<ErrorPage message="" />);
  expect(screen.getByText('暂无信息')).toBeTruthy();
});
