/*
 * Lists the annual cards, of which a member may choose one, and leads to the page of each. The
 * `first` card is drawn only if the record has it, while `second` is drawn whenever the record is
 * loaded. Claiming is left to the pages behind the links.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { RightPage } from '../shared/RightPage';
import { CardFace } from './CardFace';
import { cardList, cardType } from './travelCards';

export const CardListScreen = defineScreen({
  model: ({ events, life, navigator, ...needs }) => {
    // `life` is put back after being taken out, because the loader needs it as well as start().
    const cards = cardList({ life, ...needs });
    return {
      cards,
      // The event is set up ahead of the load, so it goes out when the screen ends, however the
      // load went.
      start() {
        // Who opened the list shows whether a card was taken here.
        life.onEnd(() => events.emit('newMemberDetails'));
        void cards.load();
      },
      openPartnerCard: () => navigator.push('rudOvuVadCard'),
      openAnnualCard: () => navigator.push('travelCardDetail', { type: cardType.parks }),
    };
  },
  // `text` comes after the spread, so that the intro is shown even if the record has a `text` of
  // its own.
  view: ({ model }) => (
    <RightPage loader={model.cards} title="旅游年卡">
      {({ first, second }) => (
        <>
          <AppText size="note" tone="hint" style={styles.note}>
            请注意，以下年卡只能选择一种
          </AppText>
          {first ? (
            <CardFace
              look="partner"
              {...first}
              text={first.intro}
              aside={<More of={first.title} onPress={model.openPartnerCard} />}
            />
          ) : null}
          <CardFace
            look="annual"
            {...second}
            text={second.intro}
            aside={<More of={second.title} onPress={model.openAnnualCard} />}
          />
        </>
      )}
    </RightPage>
  ),
});

/**
 * The visible words are the same for both cards, so the label puts the card's title in front for
 * those who have it read out. The hit area reaches 12 beyond the words, as a single line is a
 * small target.
 */
function More({ of, onPress }: { of: string; onPress: () => void }) {
  return (
    <Touch accessibilityLabel={`${of} 查看领取`} hitSlop={12} onPress={onPress}>
      <AppText size="body" tone="white">
        查看领取{'>'}
      </AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({ note: { marginHorizontal: room.l, marginBottom: room.m } });
