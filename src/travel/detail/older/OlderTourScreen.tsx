import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Avatar } from '../../../components/base/Avatar';
import { Price } from '../../../components/base/Price';
import { Tag } from '../../../components/base/Tag';
import { Card } from '../../../components/cards/Card';
import { Row, Rows } from '../../../components/cards/Row';
import { DetailFrame } from '../../../components/detail/DetailFrame';
import { room } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { Departures } from '../shared/Departures';
import { HtmlCard } from '../shared/HtmlCard';
import { TourPage } from '../shared/TourPage';
import { OlderDays } from './OlderDays';
import type { OlderTourDetail } from './olderTour';
import { OlderTourModel } from './OlderTourModel';

export const OlderTourScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new OlderTourModel(context, id),
  view: ({ model }) => (
    <DetailFrame loader={model.tour} ratio={0.5}>
      {(tour) => (
        <TourPage
          title={tour.name}
          pictures={tour.pictures}
          share={model.share}
          head={<Facts model={model} tour={tour} />}
          sections={tour.sections.map((section) => ({
            tab: section.title,
            content: section.days.length > 0 ? <OlderDays section={section} /> : <HtmlCard {...section} />,
          }))}
          onBook={() => model.book()}
        />
      )}
    </DetailFrame>
  ),
});

const Facts = observer(function Facts({ model, tour }: { model: OlderTourModel; tour: OlderTourDetail }) {
  const { first, departures, expert } = tour;
  return (
    <>
      <Card>
        <AppText size="title">{tour.name}</AppText>
        <Price amount={first.memberPrice} was={first.price} wasName="原价 " size="l" unit="/人起" style={styles.price} />
      </Card>
      <Card flush>
        <Rows>
          {tour.offer ? <Row title={tour.offer} value={<Tag>优惠</Tag>} /> : null}
          <Row title={`${tour.from}--${tour.to}`} value={tour.duration} />
          <Row title={`供应商：${tour.supplier}`} />
          {tour.code ? <Row title={`产品编号：${tour.code}`} /> : null}
        </Rows>
      </Card>
      {departures.length > 0 ? (
        <Card>
          <Departures
            note="以下价格均为原价"
            chips={departures}
            chosen={model.chosen?.id}
            onPick={(index) => model.book(departures[index])}
            onAll={() => model.book()}
          />
        </Card>
      ) : null}
      {expert ? <Expert expert={expert} /> : null}
      <HtmlCard title="行程亮点" html={tour.highlights} />
    </>
  );
});

function Expert({ expert }: { expert: NonNullable<OlderTourDetail['expert']> }) {
  return (
    <Card title="达人介绍">
      <View style={styles.expert}>
        <Avatar source={expert.picture} size={64} />
        <View style={styles.words}>
          <AppText size="body" bold>{`明星达人：${expert.name}`}</AppText>
          <AppText size="note" tone="soft" numberOfLines={1}>{`达人类型：${expert.about}`}</AppText>
          {expert.skills ? <AppText size="note" tone="soft" numberOfLines={2}>{`特长：${expert.skills}`}</AppText> : null}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  price: { flexWrap: 'wrap', rowGap: 0, marginTop: room.m },
  expert: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1, gap: room.xs },
});
