import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { DetailFrame } from '../../../components/detail/DetailFrame';
import { room } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { MemberPrice } from '../../shared/MemberPrice';
import { Departures } from '../shared/Departures';
import { HtmlCard } from '../shared/HtmlCard';
import { TourPage } from '../shared/TourPage';
import type { ExpertTourDetail } from './expertTour';
import { ExpertTourModel } from './ExpertTourModel';

export const ExpertTourScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new ExpertTourModel(context, id),
  view: ({ model }) => (
    <DetailFrame loader={model.tour} ratio={0.5}>
      {(tour) => <Page model={model} tour={tour} />}
    </DetailFrame>
  ),
});

const Page = observer(function Page({ model, tour }: { model: ExpertTourModel; tour: ExpertTourDetail }) {
  return (
    <TourPage
      title="线路详情"
      pictures={tour.pictures}
      share={model.share}
      head={
        <>
          <Card>
            <AppText size="title">{tour.name}</AppText>
            <View style={styles.price}>
              <MemberPrice amount={tour.price} size="l" />
            </View>
          </Card>
          <Offers model={model} />
          <HtmlCard html={tour.html} />
        </>
      }
      onBook={() => model.book()}
      isPale={model.offers.state !== 'loading' && !model.offers.value?.length}
    />
  );
});

const Offers = observer(function Offers({ model }: { model: ExpertTourModel }) {
  const { value: offers = [], state, refusal, load } = model.offers;
  if (state === 'failed') {
    return (
      <Card title="出发日期" more={refusal}>
        <PrimaryButton kind="second" small title="点击刷新" style={styles.retry} onPress={() => void load()} />
      </Card>
    );
  }
  const chips = offers.map(({ stockId, departDate, discounts }) => ({
    id: stockId,
    day: departDate.slice(5),
    price: discounts,
  }));
  // Their room is there from the beginning, so that the text below stays where it is.
  return chips.length > 0 || state === 'loading' ? (
    <Card>
      <Departures chips={chips} chosen={chips[0]?.id} onPick={(index) => model.book(offers[index])} onAll={() => model.book()} />
    </Card>
  ) : null;
});

const styles = StyleSheet.create({ price: { marginTop: room.m }, retry: { alignSelf: 'center' } });
