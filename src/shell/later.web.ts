import { createElement, useEffect, useState, type ComponentType, type ReactNode } from 'react';

import { LoadingView } from '../components/states/LoadingView';
import { useRetries } from '../platform/network/useRetries';

type Views = typeof import('./laterViews');
let views: Views | undefined;

/** Rejects when they cannot be fetched now. */
export const fetchViews = (): Promise<unknown> => import('./laterViews');

/**
 * In a browser these views are a script of their own, fetched once the frame is drawn: buttons, icons, sheets
 * and whatever else they stand on would make the first script grow with the app.
 */
function later<Name extends keyof Views>(name: Name, meanwhile: ReactNode = null): Views[Name] {
  function Later(props: object) {
    const [ready, setReady] = useState(views);
    const { attempt, setLost } = useRetries();
    useEffect(() => {
      if (ready) return;
      import('./laterViews').then(
        (fetched) => setReady((views = fetched)),
        () => setLost(true),
      );
    }, [ready, attempt, setLost]);
    const View = ready?.[name] as ComponentType<object> | undefined;
    return View ? createElement(View, props) : meanwhile;
  }
  return Later as Views[Name];
}

export const AboveScreens = later('AboveScreens');
export const FailedScreen = later('FailedScreen', createElement(LoadingView, { isShow: true }));
export const Guide = later('Guide');
export const NavBar = later('NavBar');
export const VersionDialog = later('VersionDialog');
