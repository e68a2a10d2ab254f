import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';
import { Tag } from '../../../components/base/Tag';
import { Card } from '../../../components/cards/Card';
import { DetailFrame } from '../../../components/detail/DetailFrame';
import { room } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { Departures } from '../page/Departures';
import { HtmlCard } from '../page/HtmlCard';
import { TourPage } from '../page/TourPage';
import type { ExpertLine } from './expertLine';
import { ExpertLineModel } from './ExpertLineModel';

export const ExpertLineScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new ExpertLineModel(context, id),
  view: ({ model }) => <DetailFrame loader={model.line}>{(line) => <Page model={model} line={line} />}</DetailFrame>,
});

const Page = observer(function Page({ model, line }: { model: ExpertLineModel; line: ExpertLine }) {
  const offers = model.offers.value ?? [];
  return (
    <TourPage
      title="线路详情"
      pictures={line.pictures}
      share={model.share}
      head={
        <>
          <Card>
            <AppText size="title">{line.name}</AppText>
            <View style={styles.price}>
              <View>
                <Tag>会员价</Tag>
              </View>
              <Price amount={line.price} size="l" unit="/人起" />
            </View>
          </Card>
          {offers.length > 0 ? (
            <Card>
              <Departures
                chips={offers.map(({ stockId, departDate, discounts }) => ({
                  id: stockId,
                  day: departDate.slice(5),
                  price: discounts,
                }))}
                chosen={offers[0]?.stockId}
                onPick={(index) => model.book(offers[index])}
                onAll={() => model.book()}
              />
            </Card>
          ) : null}
          <HtmlCard html={line.html} />
        </>
      }
      onBook={offers.length > 0 ? () => model.book() : undefined}
    />
  );
});

const styles = StyleSheet.create({ price: { marginTop: room.m, flexDirection: 'row', alignItems: 'center', gap: 6 } });
