import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';

import { fill } from '../components/kit/fill';
import type { StackRoute } from '../core/navigation/stackRoutes';
import { useServices } from '../core/screen/contexts';
import { RouteScreen } from './RouteScreen';

const animations = { right: 'slide_from_right', rightNoSwipe: 'slide_from_right', bottom: 'slide_from_bottom' } as const;

/** These answer the back key themselves, and a swipe would pass them by. */
const answerBack = ['travelOrderPay', 'confirmTravelOrder', 'FetchGiftSuccess'];

/** Nobody swipes the tab shell away, whatever lies under it. */
const swipesBack = ({ id, scene }: StackRoute, index: number) =>
  Platform.OS === 'ios' && index > 0 && scene !== 'rightNoSwipe' && ![...answerBack, 'mainPage'].includes(id);

/**
 * The phone's own screens: its transitions, its swipe back. Lower screens stay as they were left. The tab
 * shell is there at once, as requests wait for the end of a transition.
 */
export const StackView = observer(function StackView() {
  const { stack, interactions } = useServices();
  const endTransition = useRef<() => void>(undefined);
  const top = stack.top.key;

  useEffect(() => {
    const end = interactions.begin();
    endTransition.current = end;
    return end;
  }, [top, interactions]);

  return (
    <ScreenStack style={fill}>
      {stack.routes.map((route, index) => (
        <ScreenStackItem
          key={route.key}
          screenId={route.key}
          activityState={2}
          style={fill}
          stackPresentation="push"
          stackAnimation={route.id === 'mainPage' ? 'none' : animations[route.scene]}
          replaceAnimation="push"
          // A map or a carousel is drawn aside too.
          fullScreenSwipeEnabled={false}
          gestureEnabled={swipesBack(route, index)}
          nativeBackButtonDismissalEnabled={false}
          headerConfig={{ hidden: true }}
          onAppear={() => endTransition.current?.()}
          onDismissed={() => stack.removed(route.key)}
        >
          <RouteScreen route={route} />
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
});
