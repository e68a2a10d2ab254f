/*
 * Explains a hotel discount earned through invited friends, and lets the member invite more. The
 * three figures arrive as screen parameters, so the page itself needs no request to show them;
 * only the invitation has something to load. The bar's button, the section's link and the sheets
 * all work on one share object.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Card, SectionHead } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { room } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { memberSharePoster } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { invitation } from '../shared/invitation';

/** Fifty yuan off a hotel night for every friend who becomes a member. */
export const ReductionRulesScreen = defineScreen({
  params: { total: param.text(), use: param.text(), unUse: param.text(), userName: param.text() },
  model: (context, { total, use, unUse, userName }) => {
    // The userName goes out as the greeting on the shared card. An empty greeting is kept as empty
    // and puts no name before the title, whereas an undefined one is replaced by the member's own,
    // as the campaign tests show.
    const { share, load } = invitation(context, { source: memberSharePoster, greeting: userName });
    // Each pair is a label and its value, in the order they are displayed. The const assertions
    // keep them as pairs of fixed length instead of loose arrays of strings.
    const figures = [['总计次数', total] as const, ['已用次数', use] as const, ['剩余次数', unUse] as const];
    return { figures, share, load };
  },
  // Without the app to share to, the link's label is undefined, so the section head offers no text
  // to tap on. The rest of the page reads the same either way.
  view: ({ model: { figures, share } }) => (
    <Page bar={<NavBar title="立减50元优惠说明" rightElment={<ShareButton share={share} />} />}>
      <Scroll>
        <Card>
          <Figures figures={figures} />
        </Card>
        <View style={styles.head}>
          <SectionHead
            title="立减50说明"
            more={share.isInstalled ? '邀请好友享优惠' : undefined}
            onMore={() => void share.open()}
          />
        </View>
        <Card title="获取途径">
          <Words>您推荐的用户，在线支付399元成为会员后，可增加一次酒店立减50元优惠。</Words>
        </Card>
        <Card title="使用说明">
          <Words>立减50元优惠可在酒店预定时进行使用，消费单间/每晚150元以上可抵扣，单笔订单默认抵扣一次立减50元优惠。</Words>
        </Card>
        <Card title="案例说明">
          <Words>1.如帐号有直推立减50优惠次数，则预定酒店时默认使用</Words>
          <AutoHeightImage
            source={require('../../resource/imgs/wallet/reduction1.png') as number}
            usual={0.276}
            style={styles.example}
          />
          <Words>2.详情可见优惠明细</Words>
          <AutoHeightImage
            source={require('../../resource/imgs/wallet/reduction2.png') as number}
            usual={0.382}
            style={styles.example}
          />
        </Card>
      </Scroll>
      <ShareSheets share={share} />
    </Page>
  ),
});

/**
 * The child is typed as one string, so a text with nested elements needs AppText directly.
 */
const Words = ({ children }: { children: string }) => (
  <AppText size="body" tone="soft">
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  head: { paddingHorizontal: room.l },
  example: { width: '100%', marginVertical: room.m },
});
