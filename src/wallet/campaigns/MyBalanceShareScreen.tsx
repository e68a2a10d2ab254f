/*
 * Shows a member's earnings on a card over a picture, with a button that opens the ways to share.
 * Two things load side by side: the earnings, which fill the page, and the invitation, which
 * supplies what is shared. The page's frame waits for the earnings only.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrl } from '../../core/api/hosts';
import { bonusV3ShareBounsUrl, bonusV3ShareBounsUrl2 } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asRecord, asText, type Json } from '../../core/util/read';
import { invitation } from '../shared/invitation';
import { InviteGround } from '../shared/InviteGround';
import { transitionPage } from './miniProgramPages';

function readEarned({ data }: Json) {
  // The money stays a text and is shown as it came, with the currency sign put before it. The
  // poster's address read here fills the picture on the card; the invitation has its own source
  // for what it shares.
  const { bgImgUrl, trueName, money, posterUrl } = asRecord(data);
  return { ground: asText(bgImgUrl), name: asText(trueName), money: asText(money), picture: asText(posterUrl) };
}

/** Shows off what sharing has earned, to invite others to it. */
export const MyBalanceShareScreen = defineScreen({
  // The model is a plain object rather than a class, and its load starts both requests without
  // waiting for either. A failure of one therefore does not keep the other from being asked.
  model: (context) => {
    const earned = new Loader(context, {
      ask: (api) => api.get(BaseUrl + bonusV3ShareBounsUrl),
      read: readEarned,
      member: true,
      renews: true,
    });
    const invite = invitation(context, { source: bonusV3ShareBounsUrl2, page: transitionPage });
    return {
      earned,
      share: invite.share,
      load: () => {
        void earned.load();
        invite.load();
      },
    };
  },
  // The button and the sheets must get the same share object, since the button opens through it
  // what the sheets display.
  view: ({ model: { earned, share } }) => (
    <LoadFrame loader={earned} title="我的佣金">
      {({ ground, name, money, picture }) => (
        <View style={styles.page}>
          <InviteGround source={ground} />
          <Card style={styles.card}>
            <AppText size="body" bold numberOfLines={1}>
              {name}
            </AppText>
            <AppText size="title" style={styles.earned}>
              {'我已经赚了'}
              <AppText size="large" tone="accentText">{`￥${money}`}</AppText>
            </AppText>
            <Picture source={picture} placeholder={null} style={styles.picture} />
            <PrimaryButton title="一键分享" style={styles.button} onPress={() => void share.open()} />
          </Card>
          <ShareSheets share={share} />
        </View>
      )}
    </LoadFrame>
  ),
});

/**
 * The page pushes its content to the lower edge, which puts the card at the bottom with a margin
 * beneath it. The picture is a square, a third of the width taken from the kit's sizes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  card: { alignItems: 'center', gap: room.s, marginBottom: room.xl },
  earned: { textAlign: 'center' },
  picture: { width: width / 3, height: width / 3 },
  button: { alignSelf: 'stretch', marginTop: room.s },
});
