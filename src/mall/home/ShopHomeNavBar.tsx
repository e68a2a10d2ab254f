/*
 * Draws a bar with the member on the left and the search box in the remaining width. Whether
 * somebody is logged in comes from appStore, the member's details and the search text from the
 * caller's data. The bar adds the top inset to its own padding, so it belongs at the upper edge of
 * the window.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { fitPx } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import { useNavigator, useServices } from '../../core/screen/contexts';
import { SearchLink } from './SearchRow';

type Props = {
  data?: {
    memberMessage?: { litpic?: string; nickName?: string; memberQlName?: string };
    hotSearch?: string;
  };
  backgroundColor?: string;
};

/** A top bar of the mall with the member on its left and a search box. */
export const ShopHomeNavBar = observer(function ShopHomeNavBar({ data, backgroundColor = 'white' }: Props) {
  const { appStore, events } = useServices();
  const navigator = useNavigator();
  const { top } = useSafeAreaInsets();
  // Undefined means that nobody is logged in or that no data has come, and shows 登录. An empty
  // object means a member without details, for whom that word stays away.
  const member = appStore.isLogin && data ? (data.memberMessage ?? {}) : undefined;

  // This goes by the login alone and not by member, so someone logged in gets to the settings even
  // before data has come.
  const openMember = () => {
    if (appStore.isLogin) navigator.push('setting');
    else navigator.push('login', {}, 'bottom');
  };
  // The event goes out before the way back to the shell, the reverse of the order in
  // MallHomeModel.search.
  const search = () => {
    events.emit('switchLineHome');
    navigator.backToShell();
  };

  // An empty litpic gives the default avatar just as a missing one does, because of || in place of
  // ??.
  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor }]}>
      <Touch style={styles.member} onPress={openMember}>
        <Picture source={member?.litpic || pictures.defaultAvatar} style={styles.avatar} />
        {!member ? <AppText style={styles.name}>登录</AppText> : null}
        {member && IS_SHOW_WX_MINI ? (
          <View style={styles.names}>
            <AppText numberOfLines={1} style={styles.name}>
              {member.nickName}
            </AppText>
            <AppText numberOfLines={1} style={styles.rank}>
              {member.memberQlName}
            </AppText>
          </View>
        ) : null}
      </Touch>
      <SearchLink text={data?.hotSearch} onPress={search} />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  member: { width: fitPx(200), height: 44, paddingLeft: 12, flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatar: { width: fitPx(68), height: fitPx(68), borderRadius: fitPx(34) },
  names: { flex: 1 },
  name: { fontSize: 12, color: color.text },
  rank: { fontSize: 10, color: color.hint },
});
