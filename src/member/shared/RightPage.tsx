import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, Ground, memberColor } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import type { Loader } from '../../core/screen/Loader';

/** Without `onPress` it only says how things stand: "已领取". */
export type RightAction = { title: string; onPress?: () => void; busy?: boolean };

type Props<T> = {
  loader: Pick<Loader<T>, 'state' | 'value' | 'refusal' | 'load'>;
  title: string;
  children: (right: T) => ReactNode;
  /** The one thing to do with it. */
  action?: (right: T) => RightAction | undefined;
  /** Pictures that begin right below the bar. */
  flush?: boolean;
  /** On the members' dark ground. */
  dark?: boolean;
};

/** What members have, explained, with the way to get it at the foot. */
export function RightPage<T>({ loader, title, children, action, flush = false, dark = false }: Props<T>) {
  const colors = dark ? memberColor : color;
  const bar = dark ? (
    <NavBar title={title} titleColor={colors.gold} backgroundColor={colors.page} lineColor={colors.line} />
  ) : (
    <NavBar title={title} />
  );
  return (
    <Ground value={colors}>
      <LoadFrame loader={loader} bar={bar} backgroundColor={colors.page}>
        {(right) => {
          const todo = action?.(right);
          return (
            <>
              <Scroll style={styles.page} flush={flush}>
                {children(right)}
              </Scroll>
              {todo ? (
                <PageFoot>
                  <PrimaryButton title={todo.title} busy={todo.busy} disabled={!todo.onPress} onPress={() => todo.onPress?.()} />
                </PageFoot>
              ) : null}
            </>
          );
        }}
      </LoadFrame>
    </Ground>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
