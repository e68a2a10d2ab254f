import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { deviceStore } from '../platform/deviceStore/deviceStore';
import { StatusBarSigns } from '../platform/statusBar/StatusBarSigns';
import { initialMetrics } from '../platform/window/initialMetrics';
import { ServicesContext } from '../core/screen/contexts';
import { createServices } from '../core/services';
import { OverlayHost } from './OverlayHost';
import { PhoneFrame } from './PhoneFrame';
import { StackView } from './StackView';
import { AboveScreens } from './later';
import { hasScreen, screenFor } from './routes';
import { ScreenLookup } from './screenLookup';
import { openByAddress } from './startUp/openByAddress';
import { TapGuard } from './TapGuard';

/** The frame around every screen: the stack, and above it what belongs to no screen. */
export function App() {
  const [services] = useState(() => createServices({ device: deviceStore, hasScreen }));
  useEffect(() => (__DEV__ && Platform.OS === 'web' ? openByAddress(services) : undefined), [services]);
  return (
    <ServicesContext value={services}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <PhoneFrame>
          <StatusBarSigns />
          <ScreenLookup value={screenFor}>
            <StackView />
          </ScreenLookup>
          <OverlayHost />
          <AboveScreens />
          <TapGuard />
        </PhoneFrame>
      </SafeAreaProvider>
    </ServicesContext>
  );
}
