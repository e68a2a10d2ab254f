/*
 * Presents one example journey in two tabs, description and costs, with a foot to call the service
 * line or go to the request form. The Loader asks by the id from the route and readProduct shapes
 * the reply; DetailFrame passes the result to the render function. Description draws the first tab
 * from that product, and Foot works from the navigator alone.
 */
import { StyleSheet, View } from 'react-native';

import { FootSpot, PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag, Tags } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { DetailFrame } from '../../components/detail/DetailFrame';
import { DetailPage } from '../../components/detail/DetailPage';
import { Gallery } from '../../components/detail/Gallery';
import { ServerHtml } from '../../components/html/ServerHtml';
import { color, room } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { CustomizedDetailUrl } from '../../core/api/mainPaths';
import { settings } from '../../core/env/settings';
import { pathSegment } from '../../core/request/reply';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asId } from '../../core/util/read';
import { callPhone } from '../../platform/openUrl/openUrl';
import { CaseBand } from './CaseBand';
import { readProduct, type CustomProduct } from './customCase';

export const CustomProductScreen = defineScreen({
  params: { id: asId },
  model: (context, { id }) =>
    new Loader(context, { ask: (api) => api.get(BaseUrl + CustomizedDetailUrl + pathSegment(id)), read: readProduct }),
  // In CaseBand, from stands after the spread and so replaces the bare city with the city plus 出发.
  // The frame and the gallery are given the same ratio, and a change to one should be made to
  // both. Without cost notes the second tab keeps its card, with a title and no content.
  view: ({ model }) => (
    <DetailFrame loader={model} ratio={0.44}>
      {(tour) => (
        <DetailPage
          title="产品详情"
          top={
            <Gallery pictures={tour.pictures} ratio={0.44}>
              <CaseBand {...tour} from={`${tour.from}出发`} />
            </Gallery>
          }
          sections={[
            { tab: '产品详情', content: <Description tour={tour} /> },
            {
              tab: '费用须知',
              content: <Card title="费用须知">{tour.costs ? <ServerHtml html={tour.costs} /> : null}</Card>,
            },
          ]}
          foot={<Foot />}
        />
      )}
    </DetailFrame>
  ),
});

/**
 * Tags and days are keyed by position, since their texts come from the server and may repeat. The
 * facts can use their labels as keys, because readProduct writes a fixed set of distinct ones. The
 * card for the days is left out when there are none.
 */
const Description = ({ tour }: { tour: CustomProduct }) => (
  <View style={styles.cards}>
    <Card>
      <AppText size="title">{tour.title}</AppText>
      <AppText size="note" tone="hint">
        {tour.about}
      </AppText>
      <Price size="l" amount={tour.price} unit="起/人" />
      <Tags>
        {tour.tags.map((tag, index) => (
          <Tag key={index} look="line">
            {tag}
          </Tag>
        ))}
      </Tags>
    </Card>
    <Card title="定制师推荐">
      {tour.facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <AppText size="body" tone="soft" style={styles.label}>
            {label}
          </AppText>
          <AppText size="body" style={styles.value}>
            {value}
          </AppText>
        </View>
      ))}
    </Card>
    {tour.days.length > 0 ? (
      <Card title="产品详情">
        {tour.days.map(({ title, content }, index) => (
          <View key={index} style={styles.day}>
            <View style={styles.ring} />
            <AppText size="body" bold>
              {title}
            </AppText>
            <ServerHtml html={content} />
          </View>
        ))}
      </Card>
    ) : null}
  </View>
);

function Foot() {
  // Going back reuses a form that is already in the stack instead of putting a second one on top.
  // When popToRouteId rejects, the form is pushed as a new page.
  const navigator = useNavigator();
  // A link opens the example without the form below it.
  const toForm = () => void navigator.popToRouteId('customTourFirst').catch(() => navigator.push('customTourFirst'));
  return (
    <PageFoot>
      <FootSpot icon="phone" title="咨询" onPress={() => void callPhone(settings.serviceHotline)} />
      <PrimaryButton title="立即定制" style={styles.button} onPress={toForm} />
    </PageFoot>
  );
}

/**
 * The ring sits on the line along the left of each day. Its position counts from inside the 1 wide
 * border: it starts at -6 and is 11 wide, so its middle is at -0.5, which is also the middle of
 * the border. The margin of 5 plus that border makes up the 6 by which the ring sticks out. Its
 * card colour covers the line behind it.
 */
const styles = StyleSheet.create({
  cards: { paddingTop: room.m },
  fact: { flexDirection: 'row', paddingVertical: room.xs },
  label: { width: 88 },
  value: { flex: 1 },
  day: { marginLeft: 5, paddingLeft: room.l, paddingBottom: room.l, borderLeftWidth: 1, borderLeftColor: color.line },
  ring: {
    position: 'absolute',
    left: -6,
    top: 6,
    width: 11,
    height: 11,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: color.accent,
    backgroundColor: color.card,
  },
  button: { flex: 1 },
});
