/*
 * Lays out a loaded outline: the total earned in the header, three figures and three buttons on a
 * card, and below them the income of the last seven days. It only formats what it is given and
 * leaves decisions to the model. Two buttons open lists through `open`, while the third calls
 * `onWithdraw`, which may answer with a message instead of a dialog.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { MoneyHeader } from '../../components/cards/MoneyHeader';
import { Rows } from '../../components/cards/Row';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { NoDataView } from '../../components/states/NoDataView';
import { IncomeRow } from '../shared/IncomeRow';
import type { BalanceModel } from './BalanceModel';
import type { readOutline } from './outline';

/** What can be drawn, what was, and the income of the last days. */
export const Overview = observer(function Overview({
  outline,
  model,
}: {
  /**
   * Taken from the reader's return type, so a field renamed there shows up here as a type error.
   */
  outline: ReturnType<typeof readOutline>;
  model: BalanceModel;
}) {
  // The withdraw button isn't disabled below the minimum, since the model explains the refusal
  // when it is tapped. Income rows are keyed by their position, and an empty list gives way to a
  // notice.
  return (
    <Scroll flush>
      <MoneyHeader label="历史获得总佣金" amount={outline.earned}>
        <Card>
          <Figures
            labelFirst
            figures={[
              ['可提现', outline.able],
              ['累计提现', outline.drawn],
              ['7日收益', outline.week],
            ]}
          />
          <View style={styles.buttons}>
            <PrimaryButton small kind="quiet" title="佣金明细" style={styles.button} onPress={() => model.open('myCommission')} />
            <PrimaryButton small kind="quiet" title="提现记录" style={styles.button} onPress={() => model.open('balanceList')} />
            <PrimaryButton small title="我要提现" style={styles.button} onPress={() => void model.onWithdraw()} />
          </View>
        </Card>
      </MoneyHeader>
      <Card flush title="最近7日收入">
        {outline.incomes.length > 0 ? (
          <Rows>
            {outline.incomes.map((income, index) => (
              <IncomeRow key={index} income={income} />
            ))}
          </Rows>
        ) : (
          <NoDataView image={pictures.emptyIcon} text="暂无收入,您要加油哟~" />
        )}
      </Card>
    </Scroll>
  );
});

/**
 * `flex: 1` with `minWidth: 0` lets the three buttons share the row equally, even when a title
 * would ask for more than its third.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: room.s, marginTop: room.l },
  button: { flex: 1, height: 36, minWidth: 0, paddingHorizontal: room.xs },
});
