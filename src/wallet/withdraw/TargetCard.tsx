/*
 * Draws the row that names the receiving bank card, or invites the member to add one. The whole
 * row is a single touch target with the same `onPress` in both cases, so the caller decides where
 * a tap leads.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import type { BankCard } from '../bankCards/bankCard';

/** Where the money goes. */
export function TargetCard({ card, onPress }: { card: BankCard | undefined; onPress: () => void }) {
  // The bank's name decides, not the mere presence of a card: one with an empty name also gets the
  // invitation, and its number stays hidden.
  return (
    <Card onPress={onPress}>
      <View style={styles.row}>
        {card?.bankName ? (
          <>
            <Picture source={card.bankLogo} style={styles.logo} />
            <View style={styles.words}>
              <AppText size="body" bold numberOfLines={2}>
                {card.bankName}
              </AppText>
              <AppText size="note" tone="hint">
                {card.bankNum}
              </AppText>
            </View>
          </>
        ) : (
          <>
            <Icon name="circle-plus" size={28} tone="accent" />
            <AppText size="body" bold style={styles.words}>
              添加银行卡
            </AppText>
          </>
        )}
        <Icon name="chevron-right" size={16} tone="mark" />
      </View>
    </Card>
  );
}

/**
 * `words` takes the leftover width in both cases, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: room.m },
  logo: { width: 40, height: 40 },
  words: { flex: 1, gap: 2 },
});
