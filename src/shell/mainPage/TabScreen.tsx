import { useState } from 'react';
import { View } from 'react-native';

import { fill } from '../../components/kit/fill';
import { PlaceContext } from '../../core/screen/contexts';
import { ScreenBoundary } from '../ScreenBoundary';
import { ScreenOf } from '../ScreenOf';
import type { MainPageModel } from './MainPageModel';
import type { Tab } from './tabs';

type Props = { tab: Tab; selected: boolean; shell: MainPageModel };

/** One tab's screen, kept as it was left while another tab is on show. */
export function TabScreen({ tab, selected, shell }: Props) {
  const [place] = useState(() => ({ navigator: shell.navigatorFor(tab.mainTab) }));
  return (
    <PlaceContext value={place}>
      {/* Phones leave out a view that hides nothing, and would move all that is in it at each change of tab. */}
      <View collapsable={false} style={[fill, selected ? null : { display: 'none' }]} aria-hidden={!selected}>
        <ScreenBoundary inTab>
          <ScreenOf inTab id={tab.routeId} params={tab.params} />
        </ScreenBoundary>
      </View>
    </PlaceContext>
  );
}
