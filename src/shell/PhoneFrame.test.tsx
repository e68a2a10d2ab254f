import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../components/base/AppText';
import { windowMetrics } from '../platform/window/windowMetrics';
import { PhoneFrame } from './PhoneFrame';

const { width: ownWidth, height: ownHeight, pixelRatio } = windowMetrics;
const windowBecomes = (width: number, height = ownHeight) =>
  act(() => {
    const window = { width, height, scale: pixelRatio, fontScale: 1 };
    DeviceEventEmitter.emit('didUpdateDimensions', { window, screen: window });
  });

let mounted = 0;
const Page = () => {
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => void mounted++, []);
  return <AppText>{`${top} ${bottom}`}</AppText>;
};

const frame = () => StyleSheet.flatten<ViewStyle>(screen.UNSAFE_getAllByType(View)[0]!.props.style as ViewStyle);

test('an unfolded phone keeps the page in the middle, a folded one shows it smaller; neither begins anew', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <PhoneFrame>
        <Page />
      </PhoneFrame>
    </SafeAreaInsetsContext>,
  );
  const own = frame();
  expect([own.flex, own.width, own.transform]).toEqual([1, undefined, undefined]);

  // Half a screen, above another app.
  windowBecomes(ownWidth, ownHeight / 2);
  expect(frame()).toEqual(own);

  windowBecomes(ownWidth * 2);
  expect(frame()).toMatchObject({ flex: 1, width: ownWidth, alignSelf: 'center' });
  screen.getByText('24 48');

  windowBecomes(ownWidth / 2);
  expect(frame()).toMatchObject({ width: ownWidth, height: '200%', transform: [{ scale: 0.5 }], transformOrigin: 'top left' });
  screen.getByText('48 96');

  windowBecomes(ownWidth);
  expect(frame()).toEqual(own);
  expect(mounted).toBe(1);
});
