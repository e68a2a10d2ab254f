/*
 * Creates the services and hands them to the whole tree through context. The stack stands first in
 * the root view and the app-wide layers follow as its siblings, so they are drawn over it.
 * `hasScreen` for the services and `screenFor` for the lookup come from the same routes module,
 * which keeps navigation and drawing in agreement.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { deviceStore } from '../../platform/deviceStore/deviceStore';
import { StatusBarSigns } from '../../platform/statusBar/StatusBarSigns';
import { ServicesContext } from '../screen/contexts';
import { createServices } from '../services';
import { AlertHost } from './AlertHost';
import { LoadingCover } from './LoadingCover';
import { NetErrorModal } from './NetErrorModal';
import { OfflineBanner } from './OfflineBanner';
import { OtherApps } from './OtherApps';
import { OverlayHost } from './OverlayHost';
import { PhoneFrame } from './PhoneFrame';
import { StackView } from './StackView';
import { Toast } from './Toast';
import { hasScreen, screenFor } from './routes';
import { ScreenLookup } from './screenLookup';

/** The frame around every screen: the stack, and above it what belongs to no screen. */
export function App() {
  // The initialiser runs once per mount. Called in the body, `createServices` would build new
  // services on each render and cut the screens off from their state.
  const [services] = useState(() => createServices({ device: deviceStore, hasScreen }));
  return (
    <ServicesContext value={services}>
      <PhoneFrame>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <StatusBarSigns />
          <View style={styles.root}>
            <ScreenLookup value={screenFor}>
              <StackView />
            </ScreenLookup>
            <OverlayHost />
            <AlertHost />
            <LoadingCover />
            <Toast />
            <NetErrorModal />
            <OfflineBanner />
            <OtherApps />
          </View>
        </SafeAreaProvider>
      </PhoneFrame>
    </ServicesContext>
  );
}

/**
 * Hidden overflow cuts off what rests beyond the edges, such as the offline banner 30 above the
 * top.
 */
const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFFFFF', overflow: 'hidden' } });
