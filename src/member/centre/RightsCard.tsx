/*
 * Draws the header picture and, partly over it, a card with a grid of membership rights. Both
 * pictures and the list come from the owner, and a tap hands back the whole right, so the owner
 * can decide where it leads.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fitPx, width } from '../../components/kit/sizes';
import { color, corner, room, type } from '../../components/kit/theme';
import type { MemberRight } from './memberCentre';

type Props = { header: string; card: string; rights: MemberRight[]; onPress: (right: MemberRight) => void };

/** The rights stand on a card that lies over the lower edge of the header picture. */
export function RightsCard({ header, card, rights, onPress }: Props) {
  // An empty card address falls back to the bundled background. That picture comes first, so the
  // rights are drawn over it. The index in the key keeps two rights with the same id apart, and a
  // text equal to the title is left out so that it does not show twice.
  return (
    <>
      <Picture source={header} placeholder={null} style={styles.header} />
      <View style={styles.card}>
        <Picture
          source={card || (require('../../resource/imgs/cardBackImage.png') as number)}
          placeholder={null}
          style={fill}
          contentFit="fill"
        />
        {rights.map((right, index) => (
          <Touch key={`${index} ${right.id}`} style={styles.right} onPress={() => onPress(right)}>
            <Picture source={right.icon} placeholder={null} style={styles.icon} contentFit="contain" />
            <AppText numberOfLines={1} style={styles.title}>
              {right.title}
            </AppText>
            {right.text && right.text !== right.title ? (
              <AppText numberOfLines={1} style={styles.text}>
                {right.text}
              </AppText>
            ) : null}
          </Touch>
        ))}
      </View>
    </>
  );
}

/**
 * The negative top margin lifts the card 100 design units over the 400 high header. At 25% each,
 * four rights fill a row, so six take two rows. alignContent keeps those rows together at the top
 * when minHeight makes the card taller than they need.
 */
const styles = StyleSheet.create({
  header: { width, height: fitPx(400), backgroundColor: color.member },
  card: {
    marginHorizontal: room.m,
    minHeight: fitPx(410),
    marginTop: -fitPx(100),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    paddingTop: fitPx(90),
    paddingBottom: 8,
    borderRadius: corner.card,
    backgroundColor: color.memberCard,
    overflow: 'hidden',
  },
  right: { width: '25%', alignItems: 'center', paddingTop: 14, paddingBottom: 10 },
  icon: { width: fitPx(50), height: fitPx(50) },
  title: { marginTop: 9, ...type.note, color: color.white },
  text: { marginTop: 3, ...type.mini, color: color.whiteSoft },
});
