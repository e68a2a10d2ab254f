/*
 * Draws three histories: commission received, withdrawals with their total, and withdrawals that
 * arrive in one answer. The first two share a pattern, a `Records` model whose `total` feeds the
 * header and whose `rows` pager feeds the list. The third has neither total nor pages, so a
 * `LoadFrame` around a plain loader is enough.
 */
import { View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Card, SectionHead } from '../../components/cards/Card';
import { MoneyBar, MoneyHeader } from '../../components/cards/MoneyHeader';
import { PersonRow } from '../../components/cards/PersonRow';
import { Row, Rows } from '../../components/cards/Row';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { IncomeRow } from '../shared/IncomeRow';
import { cashRecords, incomeRecords, withdrawalRecords } from './records';

/**
 * One element used by both paged screens. That works because it depends on no data; anything that
 * varied by screen would need a component instead.
 */
const history = (
  <View style={{ paddingHorizontal: room.l, paddingTop: room.l }}>
    <SectionHead title="历史记录" />
  </View>
);

/**
 * Handed to the lists as their `empty` content, whereas `CashRecordsScreen` words its own.
 */
const NothingYet = () => <NoDataView image={pictures.emptyIcon} text="暂无数据,您要加油哟~" />;

/**
 * `incomeRecords` is itself the model factory: it takes the screen's context as its needs. The
 * rows are already in the form that `IncomeRow` wants, so they are passed on whole.
 */
export const MyCommissionScreen = defineScreen({
  model: incomeRecords,
  view: ({ model }) => (
    <Page bar={<MoneyBar title="佣金明细" />}>
      <CardList
        pager={model.rows}
        header={<MoneyHeader label="历史获得总佣金" amount={model.total} />}
        head={history}
        empty={<NothingYet />}
        renderRow={(income) => <IncomeRow income={income} />}
      />
    </Page>
  ),
});

/**
 * Built like the commission history, but its rows are simple enough for a plain `Row`: the
 * description as title, the time as note, the amount as price.
 */
export const BalanceListScreen = defineScreen({
  model: withdrawalRecords,
  view: ({ model }) => (
    <Page bar={<MoneyBar title="提现记录" />}>
      <CardList
        pager={model.rows}
        header={<MoneyHeader label="累计提现" amount={model.total} />}
        head={history}
        indent={room.l}
        empty={<NothingYet />}
        renderRow={({ time, what, amount }) => (
          <Row title={what} note={time} value={<Price size="s" amount={amount} tone="accentText" />} />
        )}
      />
    </Page>
  ),
});

export const CashRecordsScreen = defineScreen({
  model: cashRecords,
  // An answer with no records is still a successful load, so it reaches this function and is told
  // apart here by the length. Records carry no id of their own, only image, name, amount and date,
  // and two may be alike; the position therefore serves as key.
  view: ({ model }) => (
    <LoadFrame loader={model} title="提现记录">
      {(records) =>
        records.length > 0 ? (
          <Scroll>
            <Card flush>
              <Rows>
                {records.map(({ image, name, amount, date }, index) => (
                  <PersonRow
                    key={index}
                    avatar={image}
                    name={name}
                    notes={[
                      <AppText key="amount" size="note" tone="soft">
                        提现：
                        <AppText size="body" tone="text" bold>{`¥${amount}`}</AppText>
                      </AppText>,
                      `提现时间：${date}`,
                    ]}
                  />
                ))}
              </Rows>
            </Card>
          </Scroll>
        ) : (
          <NoDataView image={pictures.emptyIcon} text="暂无数据" />
        )
      }
    </LoadFrame>
  ),
});
