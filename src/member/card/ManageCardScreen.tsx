/*
 * Shows the member's present card with its number, level and end date, and a row that leads to the
 * spending records. The data comes from the ownCard loader, and RightPage hands it to the content
 * as one object.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { CardPicture } from '../shared/CardPicture';
import { RightPage } from '../shared/RightPage';
import { ownCard } from './ownCard';

export const ManageCardScreen = defineScreen({
  // A plain object is enough as the model here. card and load belong to the same loader, so a call
  // to load renews the very data that the page shows.
  model: (context) => {
    const card = ownCard(context);
    return { card, load: card.load, openSpending: () => context.navigator.push('chargeOrder', {}, 'bottom') };
  },
  // The texts are built around the loaded values: a level of '金卡' reads '您当前是金卡，赶快去升级吧'. An empty
  // level or date would leave the rest of the sentence standing.
  view: ({ model }) => (
    <RightPage loader={model.card} title="管理会员卡" dark>
      {({ level, number, picture, validUntil }) => (
        <>
          <CardPicture source={picture} />
          <View style={styles.facts}>
            <Price amount="299" />
            <View style={styles.words}>
              <AppText size="note" tone="soft" selectable>
                {number}
              </AppText>
              <AppText size="note" tone="soft">
                {`您当前是${level}，赶快去升级吧`}
              </AppText>
            </View>
          </View>
          <Card flush>
            <Row icon="receipt" title="消费记录" onPress={model.openSpending} />
          </Card>
          <AppText size="note" tone="hint" style={styles.end}>
            {`有效期至${validUntil}`}
          </AppText>
        </>
      )}
    </RightPage>
  ),
});

/**
 * The words take the width that the price leaves and align to the right, so a long card number
 * does not push the price away.
 */
const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: room.l,
    paddingHorizontal: room.l,
    paddingBottom: room.xl,
  },
  words: { flex: 1, alignItems: 'flex-end', gap: 2 },
  end: { textAlign: 'right', paddingHorizontal: room.l },
});
