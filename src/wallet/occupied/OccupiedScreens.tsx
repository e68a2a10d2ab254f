/*
 * Draws two commission screens on the same `CommissionList`: the held-back commission with its
 * transfer button, and the history of what was transferred. The first gets its state from
 * `OccupiedModel` and hands taps back to it, so a tap on the button ends in new figures in the
 * header or a success notice. The second needs no actions and uses a `CommissionTabs` directly as
 * its model.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { MoneyBar, MoneyHeader } from '../../components/cards/MoneyHeader';
import { room } from '../../components/kit/theme';
import { Notice } from '../../components/states/Notice';
import { BaseUrl } from '../../core/api/hosts';
import { memberBonusListDetails } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { CommissionList } from '../shared/CommissionList';
import { CommissionTabs } from '../shared/CommissionTabs';
import { OccupiedModel } from './OccupiedModel';

/**
 * Shared by both screens, so a change of wording shows in each.
 */
const emptyText = '暂无收入,您要加油哟~';

/**
 * A row is named by `isHeld` and tagged by `isIncome`, two separate questions: a row with `isHeld`
 * false and `isIncome` false reads 可提佣金 with the tag 转出.
 */
export const OccupiedScreen = defineScreen({
  model: (context) => new OccupiedModel(context),
  // The methods are taken off the model here and called on their own, so they have to stay bound
  // to it; an unbound `choose` would lose its `this`. The notice is chosen by comparing
  // `rollOutAmount` with undefined, so an empty text from the server still counts as a transfer
  // that went through.
  view: ({ model: { tabs, rollOutAmount, moving, moveOut, choose, openDetails } }) => (
    <Page bar={<MoneyBar title="占位佣金" />}>
      <CommissionList
        tabs={tabs}
        onTab={choose}
        emptyText={emptyText}
        amountName={({ isHeld }) => (isHeld ? '占位佣金' : '可提佣金')}
        tagOf={({ isIncome }) => (isIncome ? '收入' : '转出')}
        instead={
          rollOutAmount === undefined ? undefined : (
            <Notice
              picture={require('../../resource/imgs/successIcon.png') as number}
              title={`转出成功!转出￥${rollOutAmount}`}
            />
          )
        }
        header={
          <MoneyHeader
            label="累计占位佣金"
            amount={tabs.figure('totalOccupiedBonus')}
            sides={[{ title: '转出明细', onPress: openDetails }]}
          >
            <Card>
              <Figures
                labelFirst
                figures={[
                  ['当前占位佣金', tabs.sum('currentOccupiedBonus')],
                  ['可转出佣金', tabs.sum('availableRollOutBonus')],
                ]}
              />
              <PrimaryButton title="一键转出" busy={moving.busy} style={styles.move} onPress={() => void moveOut()} />
            </Card>
          </MoneyHeader>
        }
      />
    </Page>
  ),
});

/**
 * Reached from 转出明细 on the occupied screen, after a login check. No tab names and no `onTab` are
 * given, and the name and tag ignore the row, since this list holds nothing but transfers.
 */
export const CommissionDetailsScreen = defineScreen({
  model: (context) => new CommissionTabs(context, BaseUrl + memberBonusListDetails),
  view: ({ model: tabs }) => (
    <Page bar={<MoneyBar title="我的佣金" />}>
      <CommissionList
        tabs={tabs}
        emptyText={emptyText}
        amountName={() => '占位佣金'}
        tagOf={() => '转出'}
        header={<MoneyHeader label="历史转出佣金" amount={tabs.figure('totalRollOutBonus')} />}
      />
    </Page>
  ),
});

const styles = StyleSheet.create({
  move: { marginTop: room.l },
});
