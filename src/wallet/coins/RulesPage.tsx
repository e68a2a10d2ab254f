import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';

/** Rules under their title, each a paragraph. */
export function RulesPage({ title, rules }: { title: string; rules: readonly string[] }) {
  return (
    <Scroll>
      <Card title={title}>
        {rules.map((rule) => (
          <AppText key={rule} size="body" tone="soft" style={styles.rule}>
            {rule}
          </AppText>
        ))}
      </Card>
    </Scroll>
  );
}

const styles = StyleSheet.create({
  rule: { marginBottom: room.m, lineHeight: 24 },
});
