/*
 * Shows the avatar and name of the steward that a StewardLookup has found, and follows it as
 * lookups replace or clear the result.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { pictures } from '../../components/kit/pictures';
import { color, corner, room, type } from '../../components/kit/theme';
import type { StewardLookup } from './StewardLookup';

/**
 * `found` is taken out of the lookup within the observed render, which is what makes a later
 * change of it draw the panel again.
 */
export const StewardPanel = observer(function StewardPanel({ steward: { found } }: { steward: StewardLookup }) {
  // The outer margin belongs to the panel, so without a steward no gap is left in the form.
  if (!found) return null;
  return (
    <View style={styles.panel}>
      <AppText style={styles.title}>您的服务管家</AppText>
      <Picture source={found.avatar} placeholder={pictures.defaultAvatar} style={styles.avatar} />
      <AppText numberOfLines={1} style={styles.name}>
        {found.name}
      </AppText>
    </View>
  );
});

/**
 * A long name is cut at 120 points, so it cannot squeeze out the title; a radius of 18 makes the
 * 36-point avatar round.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: room.m,
    paddingHorizontal: room.l,
    paddingVertical: 10,
    borderRadius: corner.card,
    backgroundColor: color.fill,
  },
  title: { flex: 1, ...type.body, color: color.soft },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  name: { maxWidth: 120, marginLeft: 10, ...type.body, fontWeight: '600', color: color.text },
});
