import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fixPt, width } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { FailedPart } from '../../components/states/FailedPart';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { memberGrcode } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asText } from '../../core/util/read';
import { copyText } from '../../platform/clipboard/clipboard';

// eslint-disable-next-line no-restricted-syntax -- the pictures go on in these below their lower edges
const grounds = ['rgb(248,88,32)', 'rgb(246,60,75)', 'rgb(247,81,61)'] as const;

/** `height` counts in screen widths. */
const guides = [
  {
    title: '合伙人',
    ground: grounds[0],
    height: 1.661333,
    picture: () => require('../../resource/imgs/instruction0.png') as number,
  },
  {
    title: '自买省钱',
    ground: grounds[1],
    height: 2.061333,
    picture: () => require('../../resource/imgs/instruction1.png') as number,
  },
  {
    title: '推广商品',
    ground: grounds[2],
    height: 1.56266,
    picture: () => require('../../resource/imgs/instruction2.png') as number,
  },
] as const;

class GuideModel {
  readonly guide: (typeof guides)[number];
  /** The member's own invitation code, which partners hand on. */
  readonly code: Loader<string>;

  constructor(
    private readonly needs: ScreenContext,
    kind: number,
  ) {
    this.guide = guides[kind] ?? guides[0];
    this.code = new Loader(needs, {
      ask: (api) => api.post(LunvikShopBaseUrl + memberGrcode),
      read: ({ reCode }) => asText(reCode),
      member: 'quiet',
    });
  }

  start(): void {
    if (this.guide === guides[0]) void this.code.load();
  }

  async copy(): Promise<void> {
    const { value } = this.code;
    if (value && (await copyText(value))) this.needs.HUD.done('复制成功');
  }
}

export const GuideScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => new GuideModel(context, type),
  view: ({ model }) => {
    const { title, ground, height, picture } = model.guide;
    return (
      <Page title={title}>
        <Scroll flush style={{ backgroundColor: ground }}>
          {/* The code lies on the picture, which the page may go on below. */}
          <View>
            <Picture source={picture()} contentFit="fill" style={{ width, height: height * width }} />
            {model.code.value ? (
              <Touch accessibilityLabel={`复制邀请码${model.code.value}`} style={styles.code} onPress={() => void model.copy()}>
                <AppText size="note" tone="soft">
                  我的邀请码
                </AppText>
                <AppText size="figure" tone="accentText">
                  {model.code.value}
                </AppText>
              </Touch>
            ) : (
              <FailedPart part={model.code} name="邀请码" style={styles.code} />
            )}
          </View>
        </Scroll>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  code: {
    position: 'absolute',
    bottom: fixPt(95 / 2),
    alignSelf: 'center',
    alignItems: 'center',
    paddingHorizontal: room.xl,
    paddingVertical: room.s,
    borderRadius: corner.card,
    backgroundColor: color.card,
  },
});
