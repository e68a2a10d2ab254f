/*
 * Puts the lottery page together: header picture, prize wheel, prizes button, and news, with the
 * result dialog and share sheets beside the page. One model is made per screen and handed to the
 * parts, so a tap on the wheel shows up in the chances, the light and the dialog. Nothing but a
 * bar is guaranteed until the grid has loaded, because the pictures come from it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { DetailPage } from '../../components/detail/DetailPage';
import { fill } from '../../components/kit/fill';
import { fixPt } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { __IOS__, gScreen } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { LotteryModel } from './LotteryModel';
import { LotteryNews } from './LotteryNews';
import type { Grid } from './prizeGrid';
import { PrizeWheel } from './PrizeWheel';
import { ResultDialog } from './ResultDialog';

export const LotteryScreen = defineScreen({
  model: (context) => new LotteryModel(context),
  // The separate bar is there only while the grid has no value; after that the detail page takes
  // over, with the share button among its actions. Dialog and sheets stand outside the page's
  // sections, so they do not scroll with them. The share button and the sheets must get the same
  // share object, or the button would open nothing here.
  view: ({ model }) => (
    <LoadFrame loader={model.grid} bar={model.grid.value ? null : <NavBar />}>
      {(grid) => (
        <>
          <DetailPage
            top={<AutoHeightImage source={grid.header} usual={0.456} style={styles.header} />}
            sections={[{ content: <Page model={model} grid={grid} /> }]}
            actions={<ShareButton share={model.share} />}
          />
          <ResultDialog model={model} grid={grid} />
          <ShareSheets share={model.share} />
        </>
      )}
    </LoadFrame>
  ),
});

/**
 * The order of the children decides what covers what. The ground comes first and lies under
 * everything. In the prizes button the picture comes after the words and covers them once it is
 * there. The notice at the end is for iOS alone, since it says that Apple has no part in the
 * activity.
 */
const Page = observer(function Page({ model, grid }: { model: LotteryModel; grid: Grid }) {
  return (
    <View style={styles.page}>
      <Picture source={grid.ground} placeholder={null} style={fill} />
      <PrizeWheel model={model} grid={grid} />
      <Touch accessibilityLabel="我的奖品" style={styles.prizes} onPress={model.openPrizes}>
        <AppText size="body" tone="onGold" bold>
          我的奖品
        </AppText>
        <Picture source={grid.prizesButton} placeholder={null} style={fill} />
      </Touch>
      <LotteryNews model={model} grid={grid} />
      {__IOS__ ? (
        <AppText size="mini" tone="white" style={styles.notice}>
          - 本活动与苹果公司无关 -
        </AppText>
      ) : null}
    </View>
  );
});

/**
 * At least one screen high, so that a short page still fills the view with its colour.
 */
const styles = StyleSheet.create({
  header: { width: '100%' },
  // The pictures lie over grounds and words of the same kind, for when one of them does not come.
  page: { minHeight: gScreen.height, paddingBottom: room.xxl, backgroundColor: color.buy },
  prizes: {
    width: fixPt(153),
    height: fixPt(43),
    marginTop: room.l,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner.round,
    backgroundColor: color.gold,
  },
  notice: { marginTop: room.l, textAlign: 'center' },
});
