/*
 * Shows a member's whole commission: the running total in the header, the potential and the
 * available part on a card below it, and the rows by tab. The data comes from the two loads of
 * `OverviewModel`, and taps on the rules link or the available amount go back to its `open`. The
 * sales sums appear only above the rebate tab.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { MoneyBar, MoneyHeader } from '../../components/cards/MoneyHeader';
import { Row, Rows } from '../../components/cards/Row';
import { color, room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { CommissionList } from '../shared/CommissionList';
import { OverviewModel } from './OverviewModel';

/**
 * Index of 消费返佣 among the tab names in `OverviewModel`: 全部 is 0, 一度人脉 1, 二度人脉 2, 消费返佣 3. A tab put
 * in before it would make the sums appear on the wrong one.
 */
const rebates = 3;

/**
 * Only the 可提佣金 row can be tapped; it leads to `balance`, while 潜在佣金 is shown for information. As
 * in the occupied list, `isHeld` picks the name of a row's amount.
 */
export const OverviewScreen = defineScreen({
  model: (context) => new OverviewModel(context),
  view: ({ model }) => {
    // `sales.value` has to be tested as well as the tab, because the sums load on their own: with
    // tab 3 chosen before they have arrived, nothing is drawn above the rows and the list is still
    // usable.
    const { tabs, sales } = model;
    return (
      <Page bar={<MoneyBar title="我的佣金" />}>
        <CommissionList
          tabs={tabs}
          emptyText="暂无收入,您需要加油哦~"
          amountName={({ isHeld }) => (isHeld ? '潜在佣金' : '可提佣金')}
          above={
            tabs.tab === rebates && sales.value ? (
              <View style={styles.sales}>
                <Figures labelFirst figures={sales.value} />
              </View>
            ) : null
          }
          header={
            <MoneyHeader
              label="历史累计佣金"
              labelBelow
              amount={tabs.figure('totalBonus')}
              sides={[{ title: '佣金说明', onPress: () => model.open('MyBanlanceRule') }]}
            >
              <Card flush>
                <Rows>
                  <Row title="潜在佣金" value={tabs.sum('occupiedBonus')} />
                  <Row
                    title="可提佣金"
                    value={
                      <AppText size="figure" tone="text" numberOfLines={1}>
                        {tabs.sum('availableBonus')}
                      </AppText>
                    }
                    onPress={() => model.open('balance')}
                  />
                </Rows>
              </Card>
            </MoneyHeader>
          }
        />
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  sales: { paddingVertical: room.m, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: color.line },
});
