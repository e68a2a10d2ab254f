/*
 * Lists the prizes a member has won, page by page, and lets a physical one be claimed. The pager
 * asks for the pages and turns each record into a prize; the rows draw them and send a claim back
 * to the model. Claiming happens on the address screen, which gets a callback to refresh this
 * list.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { pictures } from '../../components/kit/pictures';
import { corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl } from '../../core/api/hosts';
import { lotteryListOfSelfPrize } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asId, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/**
 * The type and status are turned into text before comparing, so 1 and '1' count alike. A missing
 * field becomes 'undefined' and reads as false: not physical, not claimed.
 */
const readPrize = (record: Json) => ({
  id: asId(record.lottery_id),
  name: asText(record.result_name),
  picture: asText(record.result_icon),
  /** It is sent to an address; others are used with the coupons. */
  isPhysical: String(record.result_type) === '1',
  isClaimed: String(record.receive_status) === '1',
  expires: asText(record.expire_date),
});

type Prize = ReturnType<typeof readPrize>;

/** What the member has won. An address is chosen to claim it, and the list then asked for anew. */
export function wonPrizes(context: ScreenContext) {
  const { navigator } = context;
  const prizes = new Pager(context, {
    // The page number and the page size of 10 are the last two parts of the path, so page 2 ends
    // in 2/10.
    ask: (api, page) => api.get(`${BaseUrl + lotteryListOfSelfPrize}${page}/10`),
    end: pageEnd.empty,
    rows: ({ data }) => asRecords(asRecord(data).list).map(readPrize),
    // The id tells the rows apart, so it has to be unique across the pages.
    keyOf: ({ id }) => id,
    member: true,
    // Also after a claim whose answer was lost.
    renews: true,
  });
  return {
    prizes,
    start: () => void prizes.load(),
    // Goes back to the screen that opened this list and pushes no new one.
    draw: () => navigator.pop(),
    // Nothing is marked as claimed here. The button of the row changes only when the refreshed
    // list says so, which keeps the server's word as the only one.
    claim: ({ id }: Prize) =>
      navigator.push('addressAdmin', { lotteryId: id, type: 1, refreshLottery: () => void prizes.refresh() }),
  };
}

export const PrizesScreen = defineScreen({
  model: wonPrizes,
  // Each row gets a claim already tied to its own prize, so the row needs to know nothing of the
  // model. The empty view offers a way back to drawing.
  view: ({ model }) => (
    <Page title="中奖记录">
      <PagedList
        pager={model.prizes}
        gap={room.m}
        contentContainerStyle={styles.list}
        renderRow={(prize) => <Row prize={prize} onClaim={() => model.claim(prize)} />}
        empty={
          <NoDataView
            image={pictures.notGiftIcon}
            text="您还有没有奖品,赶快去抽奖吧"
            buttonStyle={{ title: '去抽奖', onPress: model.draw }}
          />
        }
      />
    </Page>
  ),
});

/**
 * A physical prize has a button, which is disabled and quiet once claimed, so it cannot be sent
 * for twice from here. Any other prize has just a tag pointing to the coupons, whatever its claim
 * status.
 */
function Row({ prize, onClaim }: { prize: Prize; onClaim: () => void }) {
  const { name, picture, expires, isPhysical, isClaimed } = prize;
  return (
    <Card bare style={styles.row}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={2}>
          {name}
        </AppText>
        <AppText size="note" tone="hint">{`有效期:${expires}`}</AppText>
      </View>
      {isPhysical ? (
        <PrimaryButton
          small
          kind={isClaimed ? 'quiet' : 'second'}
          disabled={isClaimed}
          title={isClaimed ? '已领取' : '去领取'}
          onPress={onClaim}
        />
      ) : (
        <View>
          <Tag look="grey">去卡券中使用</Tag>
        </View>
      )}
    </Card>
  );
}

/**
 * The words take the space between picture and button, so a long name wraps to its second line and
 * does not squeeze them.
 */
const styles = StyleSheet.create({
  list: { padding: room.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  picture: { width: 48, height: 48, borderRadius: corner.inner },
  words: { flex: 1, gap: room.xs },
});
