import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';

type Tab = { name: string; kind: number };
type Props = { tabs: readonly Tab[]; kind: number; onChoose: (kind: number) => void };

/** The kinds of posts, above their list. Until one is chosen the first counts. */
export const KindTabs = ({ tabs, kind, onChoose }: Props) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {tabs.map((tab, index) => {
      const isChosen = tab.kind === kind || (index === 0 && !tabs.some((one) => one.kind === kind));
      return (
        <Touch key={tab.kind} accessibilityRole="tab" aria-selected={isChosen} style={styles.tab} onPress={() => onChoose(tab.kind)}>
          <AppText size="body" numberOfLines={1} bold={isChosen} style={isChosen && styles.words}>
            {tab.name}
          </AppText>
          {isChosen ? <View style={styles.line} /> : null}
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { height: 44, flexDirection: 'row', backgroundColor: color.card, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  words: { color: color.active },
  line: { position: 'absolute', bottom: 0, width: 60, height: 2, backgroundColor: color.active },
});
