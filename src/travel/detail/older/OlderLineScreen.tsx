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
import type { OlderLine } from './olderLine';
import { OlderLineModel } from './OlderLineModel';

export const OlderLineScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new OlderLineModel(context, id),
  view: ({ model }) => (
    <DetailFrame loader={model.line}>
      {(line) => (
        <TourPage
          title={line.name}
          pictures={line.pictures}
          share={model.share}
          head={<Facts model={model} line={line} />}
          sections={line.sections.map((section) => ({
            tab: section.title,
            content: section.days.length > 0 ? <OlderDays section={section} /> : <HtmlCard {...section} />,
          }))}
          onBook={() => model.book()}
        />
      )}
    </DetailFrame>
  ),
});

const Facts = observer(function Facts({ model, line }: { model: OlderLineModel; line: OlderLine }) {
  const { first, departures, expert } = line;
  return (
    <>
      <Card>
        <AppText size="title">{line.name}</AppText>
        <Price amount={first.memberPrice} was={first.price} size="l" unit="/人起" style={styles.price} />
      </Card>
      <Card flush>
        <Rows>
          {line.offer ? <Row title={line.offer} value={<Tag>优惠</Tag>} /> : null}
          <Row title={`${line.from}--${line.to}`} value={line.duration} />
          <Row title={`供应商：${line.supplier}`} />
          {line.code ? <Row title={`产品编号：${line.code}`} /> : null}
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
      <HtmlCard title="行程亮点" html={line.highlights} />
    </>
  );
});

function Expert({ expert }: { expert: NonNullable<OlderLine['expert']> }) {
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
  price: { marginTop: room.m },
  expert: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1, gap: room.xs },
});
