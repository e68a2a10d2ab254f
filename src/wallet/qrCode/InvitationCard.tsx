/*
 * Draws the invitation card from an already loaded `QrCard`: the inviter's avatar, name and
 * description above a dashed line, the invitation code and the QR picture below it. It keeps no
 * state and loads nothing; the copy button only calls `onCopy`, and the owner decides what is
 * copied.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, corner, room, shadow } from '../../components/kit/theme';
import type { QrCard } from './QrCodeModel';

/** Who invites, and the code to scan. */
export function InvitationCard({ card, onCopy }: { card: QrCard; onCopy: () => void }) {
  // The name is held to one line and the description to two, so long texts from the server are cut
  // off instead of making the card ever taller. The code, `reCode`, has no such limit.
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Avatar source={card.avatar} size={44} />
        <View style={styles.words}>
          <AppText size="body" bold numberOfLines={1}>
            {card.name}
          </AppText>
          <AppText size="note" tone="hint" numberOfLines={2}>
            {card.desc}
          </AppText>
        </View>
      </View>
      <View style={styles.divider} />
      <View style={styles.line}>
        <View style={styles.words}>
          <AppText size="title">扫码省钱购</AppText>
          <AppText size="note" tone="soft">
            {'Quilo号：'}
            <AppText size="note" tone="accentText" bold>
              {card.reCode}
            </AppText>
          </AppText>
          <PrimaryButton small kind="second" title="复制Quilo号" style={styles.copy} onPress={onCopy} />
        </View>
        <Picture source={card.qrCode} placeholder={null} style={styles.code} accessibilityLabel="二维码" />
      </View>
    </View>
  );
}

/**
 * `words` takes the width left over beside its neighbour, the 44 wide avatar in the upper line and
 * the 96 wide code in the lower one. `alignSelf` on `copy` keeps the button as wide as its title,
 * where a column would otherwise stretch it.
 */
const styles = StyleSheet.create({
  card: { padding: room.l, borderRadius: corner.card, backgroundColor: color.card, ...shadow.float },
  line: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1, gap: 2 },
  // Without a height iPhones draw the lower side into the gaps of the upper one.
  divider: { height: 2, marginVertical: room.l, borderTopWidth: 1, borderStyle: 'dashed', borderColor: color.line },
  copy: { alignSelf: 'flex-start', marginTop: room.s },
  code: { width: 96, height: 96 },
});
