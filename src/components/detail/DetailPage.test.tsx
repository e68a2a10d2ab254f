/*
 * Checks which tab a `DetailPage` marks at given scroll offsets, with layout and scroll events
 * made by hand because nothing is measured in a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { createTestApp } from '../../../test/testApp';
import { PlaceContext } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { Scroll } from '../base/Scroll';
import { DetailPage } from './DetailPage';

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test('the tabs follow the scroll; sections without one belong to the tab before', () => {
  const app = createTestApp();
  const names = ['goods', 'comments', 'similar', 'text'];
  const tabs = ['宝贝', '评价', undefined, '详情'];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PlaceContext value={app.openScreen()}>
        <DetailPage
          top={<AppText>top</AppText>}
          sections={names.map((name, index) => ({ tab: tabs[index], content: <AppText>{name}</AppText> }))}
        />
      </PlaceContext>
    </SafeAreaProvider>,
  );
  // Each event climbs from the text to the `onLayout` around it. Five parts of 400 put "comments"
  // at 800 and "text" at 1600, each less the height of the bar.
  ['top', ...names].forEach((name) =>
    fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 375, height: 400 } } }),
  );
  const chosenAt = (y: number) => {
    const nativeEvent = { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 600 } };
    fireEvent.scroll(screen.UNSAFE_getByType(Scroll), { nativeEvent });
    return tabs.find((name) => name && screen.queryByRole('tab', { name, selected: true }));
  };
  // 1300 plus the 600 in view is 1900, short of the end at 2000, so the tab before the untitled
  // section stays. 1400 reaches the end, where the last tab wins.
  expect([500, 800, 1300, 1400].map(chosenAt)).toEqual(['宝贝', '评价', '评价', '详情']);
  fireEvent.press(screen.getByRole('tab', { name: '评价' }));
  // At the same end, a tab tapped before counts instead of the last one.
  expect(chosenAt(1400)).toBe('评价');
});
