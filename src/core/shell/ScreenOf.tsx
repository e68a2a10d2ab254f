import { useContext, useEffect, useState } from 'react';

import { LoadingView } from '../../components/states/LoadingView';
import { ScreenLookup } from './screenLookup';

type Props = { id: string; params: object };

/** The screen of a route id. One that cannot be fetched fails like one that cannot be drawn. */
export function ScreenOf({ id, params }: Props) {
  const screenFor = useContext(ScreenLookup);
  const [Screen, setScreen] = useState(() => screenFor(id));
  useEffect(() => {
    if (!(Screen instanceof Promise)) return;
    Screen.then(
      (found) => setScreen(() => found),
      (error) =>
        setScreen(() => {
          throw error;
        }),
    );
  }, [Screen]);

  if (Screen instanceof Promise) return <LoadingView isShow />;
  return Screen ? <Screen params={params} /> : null;
}
