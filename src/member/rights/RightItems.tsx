import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import type { RightItem } from './cardRights';

type Props = { rights: readonly RightItem[]; /** Some lines lead to the application for the credit card. */ onLink: () => void };

export function RightItems({ rights, onLink }: Props) {
  return rights.map(({ title, desc }, index) => (
    <Card key={index}>
      <View style={styles.row}>
        <Icon name="star" tone="accent" filled style={styles.star} />
        <View style={styles.words}>
          <AppText size="body" bold>
            {title}
          </AppText>
          {desc.map(({ tip, isLink }, line) => (
            <AppText
              key={line}
              size="note"
              tone={isLink ? 'accentText' : 'hint'}
              accessibilityRole={isLink ? 'link' : undefined}
              style={isLink ? styles.link : null}
              onPress={isLink ? onLink : undefined}
            >
              {tip}
            </AppText>
          ))}
        </View>
      </View>
    </Card>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m },
  star: { marginTop: 1 },
  words: { flex: 1, gap: room.xs },
  // The words alone are too low for a finger.
  link: { textDecorationLine: 'underline', paddingVertical: 13, marginVertical: -13 },
});
