import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { color } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { NavBar } from './later';
import { LostScreen } from './ScreenBoundary';
import { ScreenLookup } from './screenLookup';

type Props = { id: string; params: object; inTab?: boolean };

/** The screen of a route id. One that cannot be fetched is a matter of its boundary, like one that cannot be drawn. */
export function ScreenOf({ id, params, inTab = false }: Props) {
  const screenFor = useContext(ScreenLookup);
  const [Screen, setScreen] = useState(() => screenFor(id));
  useEffect(() => {
    if (!(Screen instanceof Promise)) return;
    Screen.then(
      (found) => setScreen(() => found),
      () =>
        setScreen(() => {
          throw new LostScreen();
        }),
    );
  }, [Screen]);

  if (Screen instanceof Promise) {
    return (
      <View style={styles.waiting}>
        <LoadingView isShow />
        {inTab ? null : <NavBar backgroundColor={color.clear} lineColor={color.clear} />}
      </View>
    );
  }
  return Screen ? <Screen params={params} /> : null;
}

/** On the ground that most screens have, so that they do not flash up white. */
const styles = StyleSheet.create({ waiting: { flex: 1, backgroundColor: color.page } });
