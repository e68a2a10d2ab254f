import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Price } from '../../../components/base/Price';
import { Touch } from '../../../components/base/Touch';
import { room } from '../../../components/kit/theme';
import type { DepartureStock } from '../../shared/booking';
import { MemberPrice } from '../../shared/MemberPrice';
import type { TourDetail } from './tourDetail';
import type { TourDetailModel } from './TourDetailModel';

type Props = { model: TourDetailModel; tour: TourDetail; departure: DepartureStock };

/** What the chosen date costs a member, and everybody else. */
export const TourPrice = observer(function TourPrice({
  model,
  tour: { hasMemberPrice },
  departure: { adultPrice, discounts },
}: Props) {
  return (
    <>
      <View style={styles.row}>
        {hasMemberPrice ? (
          <MemberPrice amount={discounts} size="l" />
        ) : (
          <>
            <AppText size="note">官网价:</AppText>
            <Price amount={adultPrice} size="l" unit="/人起" />
          </>
        )}
        <Touch style={styles.rules} hitSlop={13} onPress={() => model.openMemberPage('MirelBiRules')}>
          <AppText size="note" tone="soft">
            Mirel币说明
          </AppText>
          <Icon name="circle-question-mark" size={16} tone="soft" />
        </Touch>
      </View>
      {hasMemberPrice ? <AppText size="note" tone="hint" style={styles.official}>{`官网价:${adultPrice} /人起`}</AppText> : null}
    </>
  );
});

const styles = StyleSheet.create({
  // On narrow phones the rules stand below a long price.
  row: { marginTop: room.m, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  rules: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 2 },
  official: { textDecorationLine: 'line-through' },
});
