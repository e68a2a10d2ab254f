import { observer } from 'mobx-react-lite';
import { useEffect, useRef, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { useNavigator } from '../../core/screen/contexts';
import { fill } from '../kit/fill';
import { corner, useColors } from '../kit/theme';
import { useBackKey } from '../overlay/useBackKey';

/** Which menu is open; `Filters` is one. */
export type OpenMenu = { readonly open: string | undefined; toggle: (menu: string) => void; close: () => void };

type Props = {
  filters: OpenMenu;
  menus: Record<string, () => ReactNode>;
  /** The list that the menus lie over. */
  children: ReactNode;
};

/** Menus drop down over the list; a tap beside them or the back key closes them. */
export const MenuLayer = observer(function MenuLayer({ filters, menus, children }: Props) {
  const menu = filters.open === undefined ? undefined : menus[filters.open];
  return (
    <View style={styles.layer}>
      {children}
      {menu ? <Menu onClose={filters.close} content={menu} /> : null}
    </View>
  );
});

const Menu = observer(function Menu({ onClose, content }: { onClose: () => void; content: () => ReactNode }) {
  const colors = useColors();
  const navigator = useNavigator();
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const run = Animated.timing(shown, { toValue: 1, duration: 160, useNativeDriver: false });
    run.start(() => shown.setValue(1));
    return () => run.stop();
  }, [shown]);
  useBackKey(() => {
    if (!navigator.isTop()) return false;
    onClose();
    return true;
  });
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });
  return (
    <Animated.View style={[fill, { opacity: shown }]}>
      <Pressable accessibilityLabel="关闭" style={[fill, { backgroundColor: colors.veil }]} onPress={onClose} />
      <Animated.View style={[styles.menu, { backgroundColor: colors.card, transform: [{ translateY }] }]}>
        {content()}
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  layer: { flex: 1, overflow: 'hidden' },
  menu: { maxHeight: '86%', borderBottomLeftRadius: corner.card, borderBottomRightRadius: corner.card, overflow: 'hidden' },
});
