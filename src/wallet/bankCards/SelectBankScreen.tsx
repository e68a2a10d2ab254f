/*
 * Lists the member's bank cards and lets one be picked. The loader in the model feeds the frame,
 * which draws the list or, when there are no cards, a notice with a button. Each record is read
 * into a `BankCard` for display only; a tap gives the untouched record to `choose`, which
 * announces it and leaves the page. Adding a card is offered in the bar and also in the empty
 * notice, both through `model.add`.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { color, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { readListedCard, type BankCard } from './bankCard';
import { SelectBankModel } from './SelectBankModel';

export const SelectBankScreen = defineScreen({
  model: (context) => new SelectBankModel(context),
  view: ({ model }) => {
    // Built outside the frame's children, so it is part of the bar and doesn't depend on the
    // records.
    const add = (
      <Touch accessibilityLabel="添加银行卡" style={styles.add} onPress={model.add}>
        <Icon name="plus" size={24} />
      </Touch>
    );
    return (
      <LoadFrame loader={model.cards} bar={<NavBar title="选择银行卡" rightElment={add} />} backgroundColor={color.page}>
        {(records) =>
          records.length > 0 ? (
            <Scroll>
              {records.map((record, index) => (
                <BankCardView key={index} card={readListedCard(record)} onPress={() => model.choose(record)} />
              ))}
            </Scroll>
          ) : (
            <NoDataView text="暂无银行卡" buttonStyle={{ title: '添加银行卡', onPress: model.add }} />
          )
        }
      </LoadFrame>
    );
  },
});

/**
 * Draws one card. The logo is used twice: first as a large, faint mark, then at normal size beside
 * the text. Being drawn first, the mark lies beneath the rest. A missing name or number shows as
 * dashes, so the card keeps its shape.
 */
function BankCardView({ card, onPress }: { card: BankCard; onPress: () => void }) {
  return (
    <Card onPress={onPress} style={styles.card}>
      <Picture source={card.bankLogo} placeholder={null} style={styles.mark} />
      <Picture source={card.bankLogo} style={styles.logo} />
      <View style={styles.words}>
        <View style={styles.name}>
          <AppText size="body" bold numberOfLines={2}>
            {card.bankName || '---'}
          </AppText>
        </View>
        <AppText size="title" style={styles.number}>
          {card.bankNum || '---'}
        </AppText>
      </View>
    </Card>
  );
}

/**
 * The mark is placed absolutely, so it takes no room in the row, and its negative offsets push it
 * past the lower right corner. `minHeight` on the name keeps the numbers at the same height for
 * short names.
 */
const styles = StyleSheet.create({
  add: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  card: { flexDirection: 'row', gap: room.m },
  mark: { position: 'absolute', right: -26, bottom: -38, width: 128, height: 128, opacity: 0.09 },
  logo: { width: 40, height: 40 },
  words: { flex: 1 },
  name: { minHeight: 40, justifyContent: 'center' },
  number: { marginTop: room.s, letterSpacing: 1 },
});
