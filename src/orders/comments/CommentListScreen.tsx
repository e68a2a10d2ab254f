/*
 * Lists the comments on one product page by page, under a heading with their number and the share
 * of good ones. One request serves both: the pager turns each reply into rows and also passes it
 * to count, which keeps the totals for the heading. The screen then draws from these two sources.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { ShopBaseUrl } from '../../core/api/hosts';
import { GetProductCommentListUrl } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';
import { CommentItem, type GoodsComment } from './CommentItem';

/**
 * Translates a row of the reply into what CommentItem draws, so the mall's field names stay out of
 * the view.
 */
const readComment = (row: Json): GoodsComment => ({
  avatar: asText(row.litpic),
  name: asText(row.nickname),
  score: asNumber(row.goods_score),
  text: asText(row.comment),
  pictures: asTexts(row.imgs),
  spec: asText(row.goods_spec),
});

class Comments {
  /**
   * Undefined means that no reply has come yet, which is different from 0. The heading reads 评价
   * until then, and afterwards 评价(12) for a total of 12 or 评价(0) for none.
   */
  num: number | undefined = undefined;
  goodRate = '';
  readonly pager: Pager<GoodsComment>;

  /**
   * The pager receives count as a bare function that sets fields through this, so it has to be
   * bound before the pager is built.
   */
  constructor(needs: LoadNeeds, id: Id) {
    makeModel(this);
    this.pager = new Pager(needs, {
      ...pages.inBody(ShopBaseUrl + GetProductCommentListUrl, { product_id: id }),
      // The rows lie in data.result, while the totals that count reads lie beside them, directly
      // in data.
      rows: ({ data }) => asRecords(asRecord(data).result).map(readComment),
      onReply: this.count,
    });
  }

  load(): void {
    void this.pager.load();
  }

  /**
   * Overwrites both totals with those of the latest reply, so they follow the mall's figures and
   * are not added up over pages.
   */
  private count({ data }: Json): void {
    const { comment_total: total, good_favourable: rate } = asRecord(data);
    this.num = asNumber(total);
    this.goodRate = asText(rate);
  }
}

/** All that buyers say of one product. */
export const CommentListScreen = defineScreen({
  params: { id: asId },
  model: (context, { id }) => new Comments(context, id),
  // The rate is shown as the text the mall sent, with nothing calculated here; while it is empty,
  // its label is left out.
  view: ({ model: { num, goodRate, pager } }) => (
    <Page title="评论列表">
      <CardList
        pager={pager}
        indent={room.l}
        head={
          <View style={styles.head}>
            <AppText size="body" bold>
              {num === undefined ? '评价' : `评价(${num})`}
            </AppText>
            {goodRate ? <AppText size="note" tone="accentText">{`好评度 ${goodRate}`}</AppText> : null}
          </View>
        }
        renderRow={(comment) => <CommentItem comment={comment} />}
      />
    </Page>
  ),
});

const styles = StyleSheet.create({
  head: { padding: room.l, paddingBottom: room.s, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
