import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { PersonRow } from '../../components/cards/PersonRow';
import { pictures } from '../../components/kit/pictures';
import { CardList } from '../../components/lists/CardList';
import { NoDataView } from '../../components/states/NoDataView';
import { CardTabs } from '../../components/tabs/CardTabs';
import type { CommissionEntry, CommissionTabs } from './CommissionTabs';

type Props = {
  tabs: CommissionTabs;
  /** In place of only choosing a tab. */
  onTab?: (tab: number) => void;
  header: ReactNode;
  /** Between the tabs and the rows; not shown while there are none. */
  above?: ReactNode;
  emptyText: string;
  /** What the amount of a row is called. */
  amountName: (entry: CommissionEntry) => string;
  tagOf?: (entry: CommissionEntry) => string;
  /** In place of the rows. */
  instead?: ReactNode;
};

export const CommissionList = observer(function CommissionList(props: Props) {
  const { tabs, onTab = tabs.choose, header, above, emptyText, amountName, tagOf, instead } = props;
  const bar = <CardTabs labels={tabs.labels} active={tabs.tab} onPress={onTab} />;
  if (instead) {
    return (
      <Scroll flush>
        {header}
        <Card flush>
          {bar}
          {instead}
        </Card>
      </Scroll>
    );
  }
  return (
    <CardList
      pager={tabs.entries}
      header={header}
      head={
        <>
          {bar}
          {tabs.entries.rows.length > 0 ? above : null}
        </>
      }
      empty={<NoDataView image={pictures.emptyIcon} text={emptyText} />}
      renderRow={(entry) => <EntryRow entry={entry} amountName={amountName(entry)} tag={tagOf?.(entry)} />}
    />
  );
});

function EntryRow({ entry, amountName, tag }: { entry: CommissionEntry; amountName: string; tag?: string }) {
  const { avatar, name, level, time, content, product, isPurchase, amount } = entry;
  return (
    <PersonRow
      avatar={avatar}
      name={name}
      tags={<Tag look="gold">{level}</Tag>}
      aside={tag}
      notes={[
        <View key="amount" style={styles.line}>
          <AppText size="note" tone="hint">
            {time}
          </AppText>
          <AppText size="note" tone="soft">
            {`${amountName}：`}
            <AppText size="body" tone="text" bold>
              {amount}
            </AppText>
          </AppText>
        </View>,
        <AppText key="what" size="note" tone="soft" numberOfLines={1}>
          {content}
          {(isPurchase ? content : product) ? '：' : ''}
          <AppText size="note" tone={isPurchase ? 'accentText' : 'soft'}>
            {product}
          </AppText>
        </AppText>,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  /** On a narrow screen the amount takes a line of its own. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', columnGap: 8 },
});
