/*
 * Shows the tours of one category as a paged list, with a carousel of advertised tours as its
 * header. The screen's params become the model's wishes, and the model's pager drives the list, so
 * the view only draws rows and passes ids back when one is pressed.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { Carousel } from '../../components/pictures/Carousel';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { NoTours } from '../shared/NoTours';
import { TourCard } from '../shared/TourCard';
import { CategoryModel } from './CategoryModel';

/**
 * The id is read as text even if the opener sent a number; the model compares it with texts such
 * as '666', and a number would not match.
 */
export const CategoryScreen = defineScreen({
  params: { name: param.text(), type: param.number(), id: param.text(), city: param.text(), propsUrl: param.text() },
  model: (context, wishes) => new CategoryModel(context, wishes),
  // The header is left out while nothing is advertised. The carousel's width is the screen's less
  // the list's padding on both sides, so its pictures line up with the cards.
  view: ({ model }) => (
    <Page title={model.wishes.name}>
      <PagedList
        pager={model.tours}
        gap={room.m}
        contentContainerStyle={styles.list}
        header={
          model.advertised.length > 0 ? (
            <Carousel
              data={model.advertised}
              width={width - 2 * room.m}
              height={advertHeight}
              style={styles.adverts}
              renderItem={({ id, picture }) => (
                <Touch accessibilityLabel="推荐线路" onPress={() => model.openAdvertised(id)}>
                  <Picture source={picture} style={styles.advert} />
                </Touch>
              )}
            />
          ) : null
        }
        renderRow={(tour) => <TourCard tour={tour} numbered onPress={() => model.openTour(tour.id)} />}
        empty={<NoTours />}
      />
    </Page>
  ),
});

/**
 * Used for the carousel and the picture inside it, which have to agree.
 */
const advertHeight = 150;

const styles = StyleSheet.create({
  list: { padding: room.m },
  adverts: { borderRadius: corner.inner },
  advert: { width: '100%', height: advertHeight },
});
