import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Tag, Tags } from '../../../components/base/Tag';
import { Card } from '../../../components/cards/Card';
import { Row, Rows } from '../../../components/cards/Row';
import { Chips } from '../../../components/forms/Chips';
import { pictures } from '../../../components/kit/pictures';
import { room } from '../../../components/kit/theme';
import { IS_SHOW_WX_MINI } from '../../../core/env/editions';
import { Departures } from '../shared/Departures';
import { Miners } from './Mining';
import type { TourDetail } from './tourDetail';
import type { TourDetailModel } from './TourDetailModel';
import { TourPrice } from './TourPrice';

type Props = { model: TourDetailModel; tour: TourDetail };

/** Name, price, what members save, and the dates. */
export const TourFacts = observer(function TourFacts({ model, tour }: Props) {
  const { journey } = model;
  return (
    <>
      <Miners tour={tour} />
      <Card>
        <AppText size="title">{tour.title}</AppText>
        <View style={styles.tags}>
          <Tags>
            {tour.tags.map((tag, index) => (
              <Tag key={index} look="line">
                {tag}
              </Tag>
            ))}
          </Tags>
        </View>
        {model.departure ? <TourPrice model={model} tour={tour} departure={model.departure} /> : null}
      </Card>
      <MemberOffers model={model} tour={tour} />
      <Card flush>
        <Rows>
          <Row title={`${tour.from}--${tour.to}`} value={journey ? `${journey.days}天` : ''} />
          <Row title={`供应商：${tour.supplier}`} />
        </Rows>
      </Card>
      {journey ? <Dates model={model} tour={tour} /> : null}
    </>
  );
});

const MemberOffers = observer(function MemberOffers({ model, tour }: Props) {
  const offer = model.journey?.departures[0]?.deduction;
  const isMember = tour.isMember !== 0;
  return (
    <Card flush>
      <Rows>
        {offer ? (
          <Row
            title={`优 惠:${offer}`}
            value={<Tag>{isMember ? '可抵扣' : '成为会员可抵扣'}</Tag>}
            onPress={isMember ? undefined : () => model.openMemberPage('newMemberCard')}
          />
        ) : null}
        <Row title={tour.explain} value="去兑换" onPress={() => model.openMemberPage('memberFreePage')} />
        {IS_SHOW_WX_MINI ? (
          <Row
            title="会员免费游全球"
            value={
              <View style={styles.stamps}>
                <Picture source={pictures.memberLineIcon} style={styles.stamp} />
                <AppText size="body">{`x ${model.departure?.chapter ?? 0} 可兑`}</AppText>
              </View>
            }
            onPress={() => model.openMemberPage('exchange')}
          />
        ) : null}
      </Rows>
    </Card>
  );
});

const Dates = observer(function Dates({ model, tour }: Props) {
  const departures = model.journey?.departures ?? [];
  return (
    <Card>
      {tour.journeys.length > 1 ? (
        <View style={styles.journeys}>
          <Chips
            options={tour.journeys.map(({ id, name }) => ({ value: id, name }))}
            isChosen={(id) => id === model.journey?.id}
            onPress={(id) => model.chooseJourney(tour.journeys.find((journey) => journey.id === id)!)}
          />
        </View>
      ) : null}
      <Departures
        note={tour.isMember ? undefined : '以下价格均为原价'}
        chips={departures.map((departure) => ({
          id: departure.stockId,
          day: departure.month,
          price: tour.isMember ? departure.discounts : departure.adultPrice,
        }))}
        chosen={model.departure?.stockId}
        onPick={(index) => model.chooseDeparture(departures[index]!)}
        onAll={model.book}
      />
    </Card>
  );
});

const styles = StyleSheet.create({
  tags: { marginTop: room.s },
  stamps: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  stamp: { width: 20, height: 20 },
  journeys: { marginBottom: room.l },
});
