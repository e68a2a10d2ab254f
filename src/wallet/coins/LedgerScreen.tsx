import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { MoneyBar, MoneyHeader } from '../../components/cards/MoneyHeader';
import { Row } from '../../components/cards/Row';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { LoadingView } from '../../components/states/LoadingView';
import { NoDataView } from '../../components/states/NoDataView';
import { CardTabs } from '../../components/tabs/CardTabs';
import { defineScreen } from '../../core/screen/defineScreen';
import { ledgerTabs } from './ledger';
import { LedgerModel } from './LedgerModel';
import { Reminder } from './Reminder';

export const LedgerScreen = defineScreen({
  model: (context) => new LedgerModel(context),
  view: ({ model }) => {
    const { coins, moves } = model;
    return (
      <Page bar={<MoneyBar title="我的Dovi币" />}>
        {coins || moves.state === 'failed' ? (
          <CardList
            pager={moves}
            indent={room.l}
            empty={<NoDataView image={pictures.emptyIcon} text="暂无数据,您要加油哟~" />}
            head={<CardTabs labels={ledgerTabs} active={model.type} onPress={model.choose} />}
            renderRow={({ content, time, isIncome, number }) => (
              <Row
                title={content}
                note={time}
                value={
                  <AppText size="title" tone={isIncome ? 'accentText' : 'success'}>
                    {`${isIncome ? '+' : '-'}${number}`}
                  </AppText>
                }
              />
            )}
            header={
              <MoneyHeader
                coins
                sign=""
                amount={coins?.available}
                label={coins ? `当前可用Dovi币,今日获得${coins.today}币` : undefined}
                labelBelow
                notice={
                  coins?.expiring && model.showsReminder ? <Reminder {...coins.expiring} onClose={model.closeReminder} /> : null
                }
                sides={[
                  { title: 'Dovi币说明', icon: 'info', left: true, onPress: model.openRules },
                  { title: '去使用', onPress: model.use },
                ]}
              >
                <Card>
                  <Figures
                    labelFirst
                    figures={[
                      ['历史总额', coins?.earned],
                      ['消费总额', coins?.spent],
                      ['过期币额', coins?.expired],
                    ]}
                  />
                </Card>
              </MoneyHeader>
            }
          />
        ) : (
          // The reminder stands above the sum, and would push it down later.
          <LoadingView isShow />
        )}
        <Dialog visible={model.asksToUpgrade} onBack={model.closePrompt}>
          <Question
            text={'老板，购买精英卡会员\n就可以使用了哦！'}
            answers={[
              { title: '取消', quiet: true, onPress: model.closePrompt },
              { title: '立即升级', onPress: model.upgrade },
            ]}
          >
            <Picture source={require('../../resource/imgs/wallet/coins.png') as number} style={styles.coins} />
          </Question>
        </Dialog>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  coins: { alignSelf: 'center', width: 180, height: 120, marginBottom: room.m },
});
