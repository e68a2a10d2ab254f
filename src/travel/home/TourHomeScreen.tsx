/*
 * Puts the travel home page together: banners, the bar over them, themes and member tiles in one
 * scroll, with the coin dialog outside it. The model loads the main content and the tiles
 * separately, and the frame waits for the main content alone, so late or failed tiles do not hold
 * back the page.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fixPt, width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { Carousel } from '../../components/pictures/Carousel';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { CoinReminderDialog } from './CoinReminderDialog';
import { FreeTravel } from './FreeTravel';
import { Themes } from './Themes';
import { TourHomeBar } from './TourHomeBar';
import { TourHomeModel } from './TourHomeModel';

export const TourHomeScreen = defineScreen({
  model: (context) => new TourHomeModel(context),
  // The bar stands after the carousel so that it is drawn over the banners, and it scrolls away
  // with them. The dialog gets its reminder only once the home content is there, so it does not
  // cover a page that is still loading.
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.home} bar={null}>
        {({ banners, themes }) => (
          <Scroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
            <Carousel
              data={banners}
              width={width}
              height={bannerHeight}
              dots={false}
              renderItem={({ picture, jump }) => (
                <Touch activeOpacity={1} accessibilityLabel="活动" style={styles.banner} onPress={() => model.open(jump)}>
                  <Picture source={picture} style={styles.banner} />
                </Touch>
              )}
            />
            <TourHomeBar model={model} />
            <Themes themes={themes} onOpen={model.openTheme} />
            <Tiles model={model} />
          </Scroll>
        )}
      </LoadFrame>
      <CoinReminderDialog reminder={model.home.value && model.reminder} onClose={model.closeReminder} />
    </>
  ),
});

/**
 * An observer of its own, so the arrival of the tiles redraws this part. Before that the value is
 * undefined and nothing is drawn, not even the margin.
 */
const Tiles = observer(function Tiles({ model }: { model: TourHomeModel }) {
  const tiles = model.tiles.value ?? [];
  return tiles.length > 0 ? (
    <View style={styles.tiles}>
      <FreeTravel tiles={tiles} onOpen={model.openTile} />
    </View>
  ) : null;
});

/**
 * Shared by the carousel and the picture in it, so the two stay equally high.
 */
const bannerHeight = fixPt(211);

const styles = StyleSheet.create({
  page: { paddingBottom: room.xl, backgroundColor: color.page },
  banner: { width: '100%', height: bannerHeight },
  tiles: { marginTop: room.l },
});
