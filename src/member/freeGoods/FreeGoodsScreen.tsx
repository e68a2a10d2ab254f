/*
 * Draws the free goods page: a gift picture, the rules as rows, and the reminder and time below
 * them. `FreeGoodsModel` holds the state, and the view passes presses back to it. The button is
 * not hidden from those who can't claim; the model decides on the press and the dialog then
 * explains why.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { defineScreen } from '../../core/screen/defineScreen';
import { RightPage } from '../shared/RightPage';
import { FreeGoodsModel } from './FreeGoodsModel';

export const FreeGoodsScreen = defineScreen({
  model: (context) => new FreeGoodsModel(context),
  // The dialog stands beside `RightPage` and depends on `isTurnedDown` alone, not on the loader's
  // content. Its answer and the way back both call `close`. Empty texts are filtered out before
  // the join, so a missing `time` leaves no blank line after `remind`.
  view: ({ model }) => (
    <>
      <RightPage
        loader={model.rule}
        title={model.rule.value?.title ?? '当月白拿'}
        action={() => ({ title: '白拿', busy: model.claim.busy, onPress: model.onPressFree })}
      >
        {({ rules, remind, time }) => (
          <>
            <Picture source={require('../../resource/imgs/giftEmpty.png') as number} style={styles.gift} contentFit="contain" />
            <Card flush>
              <Rows>
                {rules.map((rule, index) => (
                  <Row key={index} title={rule.title} note={rule.info} />
                ))}
              </Rows>
            </Card>
            <AppText size="note" tone="hint" style={styles.words}>
              {[remind, time].filter(Boolean).join('\n')}
            </AppText>
          </>
        )}
      </RightPage>
      <Dialog visible={model.isTurnedDown} onBack={model.close}>
        <Question
          title="暂时不能领取"
          text="持卡会员每月可白拿一次，未开卡请先开通会员卡，已领取请下月再来"
          answers={[{ title: '我知道了', onPress: model.close }]}
        />
      </Dialog>
    </>
  ),
});

const styles = StyleSheet.create({
  gift: { width: 180, height: 150, alignSelf: 'center', marginVertical: room.m },
  words: { marginHorizontal: room.l },
});
