/*
 * Lists a member's codes for one draw, each on a card with a copy button and a stamp for its
 * state. The draw type from the params picks both the title and the codes, and starting the model
 * loads them. The list component gets the whole codes object and calls back here for each row.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { CopyButton } from '../../components/orders/CopyButton';
import { OrderList } from '../../components/orders/OrderList';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { drawName } from './consumerDraws';
import { drawCodes, type DrawCode } from './drawCodes';

/** The member's own codes of one draw. */
export const DrawCodesScreen = defineScreen({
  params: { type: param.text() },
  model: (context, { type }) => {
    const codes = drawCodes(context, type);
    return { title: `我的${drawName(type)}消费抽奖码`, codes, start: () => void codes.orders.load() };
  },
  view: ({ model }) => (
    <OrderList
      title={model.title}
      orders={model.codes}
      renderRow={(code) => <Row {...code} />}
      empty={<NoDataView text="暂无数据~" />}
    />
  ),
});

/**
 * Keyed by the state of a code. Each entry is a function, so a picture is looked up when a row is
 * drawn and not when the module loads. A state outside 1 to 4 finds no function, and the optional
 * call then gives an undefined source instead of throwing.
 */
const stamps: Record<string, () => number> = {
  1: () => pictures.notUse,
  2: () => pictures.notPrize,
  3: () => pictures.alreadyPrize,
  4: () => pictures.alreadyExpired,
};

/**
 * The stamp comes last and is placed absolutely, so it lies over the card's corner without taking
 * room from the lines.
 */
const Row = ({ code, content, draw, date, state }: DrawCode) => (
  <Card style={styles.card}>
    <View style={styles.line}>
      <AppText size="title">{code}</AppText>
      <CopyButton text={code} />
    </View>
    <AppText size="note" tone="soft" numberOfLines={1} style={styles.content}>
      {content}
    </AppText>
    <View style={styles.foot}>
      <AppText size="note" tone="hint">{`${draw}竞猜码`}</AppText>
      <AppText size="note" tone="hint">
        {date}
      </AppText>
    </View>
    <Picture source={stamps[state]?.()} placeholder={null} style={styles.stamp} />
  </Card>
);

/**
 * The right padding of the content equals the stamp's width of 74, so the one line of text is cut
 * off before it runs under the stamp. Change both together.
 */
const styles = StyleSheet.create({
  card: { gap: room.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: room.l },
  content: { paddingRight: 74 },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  stamp: { position: 'absolute', top: 0, right: 0, width: 74, height: 74 },
});
