import { useContext, useState } from 'react';
import { View } from 'react-native';

import { fill } from '../../../components/kit/fill';
import { PlaceContext } from '../../screen/contexts';
import { ScreenBoundary } from '../ScreenBoundary';
import { ScreenLookup } from '../screenLookup';
import type { MainPageModel } from './MainPageModel';
import type { Tab } from './tabs';

type Props = { tab: Tab; selected: boolean; shell: MainPageModel };

/** One tab's screen, kept as it was left while another tab is on show. */
export function TabScreen({ tab, selected, shell }: Props) {
  const screenFor = useContext(ScreenLookup);
  const [place] = useState(() => ({ navigator: shell.navigatorFor(tab.mainTab) }));
  const [Screen] = useState(() => screenFor(tab.routeId));
  return (
    <PlaceContext value={place}>
      <View style={[fill, selected ? null : { display: 'none' }]} aria-hidden={!selected}>
        <ScreenBoundary inTab>{Screen ? <Screen params={tab.params} /> : null}</ScreenBoundary>
      </View>
    </PlaceContext>
  );
}
