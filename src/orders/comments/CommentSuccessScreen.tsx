/*
 * Confirms that a comment was stored and offers the member's other unrated purchases below. The
 * pager fetches these page by page, and each row carries the complete params for the editor.
 * Pressing its button pushes CommentEditor, which replaces itself with this screen after success,
 * so the member can go on from one product to the next.
 */
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { SectionHead } from '../../components/cards/Card';
import { color, corner, room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { askUncommented, readUncommented } from './uncommented';

/** A comment is stored; what else the member bought and has not rated yet. */
export const CommentSuccessScreen = defineScreen({
  model: (context) => {
    const { appStore, navigator } = context;
    const goods = new Pager(context, {
      // The member's id is read at each request and not once at the start, so a later page is
      // asked for whoever is logged in then.
      ask: (api, page) => askUncommented(api, appStore.id, page),
      rows: readUncommented,
      member: true,
      renews: true,
    });
    return {
      goods,
      load: goods.load,
      // Goes back to the order list by its route id. If that fails, the catch closes just this
      // screen, so the button still leads somewhere.
      backToOrders: () => void navigator.popToRouteId('ActivityOrderListPage').catch(navigator.pop),
      // The type is taken from the pager's rows, so it follows whatever readUncommented returns.
      // The editor value is pushed unchanged as the params of the route.
      comment: (editor: (typeof goods.rows)[number]['editor']) => navigator.push('CommentEditor', editor),
    };
  },
  // The thanks and the way back sit in header, apart from the rows, while head titles the products
  // still to be rated. With null for empty, no placeholder is given for a member who has nothing
  // left to rate.
  view: ({ model }) => (
    <Page bar={<NavBar lineColor={color.clear} />}>
      <CardList
        pager={model.goods}
        indent={room.l}
        header={
          <View style={styles.done}>
            <Picture source={require('../../resource/imgs/orders/commentDone.png') as number} style={styles.picture} />
            <AppText size="figure">评价成功</AppText>
            <AppText size="note" tone="soft">
              您的评价会帮助更多人
            </AppText>
            <PrimaryButton small kind="second" title="返回订单列表" style={styles.back} onPress={model.backToOrders} />
          </View>
        }
        head={
          <View style={styles.head}>
            <SectionHead title="继续评价" />
          </View>
        }
        empty={null}
        renderRow={({ name, editor }) => (
          <View style={styles.row}>
            <Picture source={editor.image} style={styles.goods} />
            <AppText size="body" numberOfLines={2} style={styles.name}>
              {name}
            </AppText>
            <PrimaryButton small kind="second" title="评价" onPress={() => model.comment(editor)} />
          </View>
        )}
      />
    </Page>
  ),
});

/**
 * The name takes the width left between the picture and the button, so a long one wraps to two
 * lines without pushing the button out.
 */
const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: room.xs, marginBottom: room.m, paddingBottom: room.xl, backgroundColor: color.card },
  picture: { width: 162, height: 126 },
  back: { marginTop: room.m },
  head: { paddingTop: room.l, paddingHorizontal: room.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: room.m, padding: room.l },
  goods: { width: 64, height: 64, borderRadius: corner.inner },
  name: { flex: 1 },
});
