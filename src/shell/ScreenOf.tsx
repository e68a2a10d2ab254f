import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { color } from '../components/kit/theme';
import { LoadingView } from '../components/states/LoadingView';
import { useRetries } from '../platform/network/useRetries';
import { after } from '../core/screen/viewTimers';
import { FailedScreen, NavBar } from './later';
import { ScreenLookup } from './screenLookup';

/** After so long, the member is told that the line is bad. */
const patience = 30_000;

type Props = { id: string; params: object; inTab?: boolean };

/** The screen of a route id. One that is still to be fetched is asked for until it comes. */
export function ScreenOf({ id, params, inTab = false }: Props) {
  const screenFor = useContext(ScreenLookup);
  const [Screen, setScreen] = useState(() => screenFor(id));
  const [isAway, setAway] = useState(false);
  const { attempt, setLost, retry } = useRetries();
  useEffect(() => {
    if (attempt > 0) setScreen(() => screenFor(id));
  }, [attempt, id, screenFor]);
  useEffect(() => {
    if (!(Screen instanceof Promise)) return;
    Screen.then(
      (found) => setScreen(() => found),
      () => {
        setAway(true);
        setLost(true);
      },
    );
    return after(patience, () => setAway(true));
  }, [Screen, setLost]);

  if (!(Screen instanceof Promise)) return Screen ? <Screen params={params} /> : null;
  const ask = () => {
    setAway(false);
    retry();
  };
  if (isAway) return <FailedScreen isLost inTab={inTab} onRetry={ask} />;
  return (
    <View style={styles.waiting}>
      <LoadingView isShow />
      {inTab ? null : <NavBar backgroundColor={color.clear} lineColor={color.clear} />}
    </View>
  );
}

/** On the ground that most screens have, so that they do not flash up white. */
const styles = StyleSheet.create({ waiting: { flex: 1, backgroundColor: color.page } });
