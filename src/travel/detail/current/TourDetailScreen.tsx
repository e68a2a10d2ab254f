import { observer } from 'mobx-react-lite';

import { FootSpot } from '../../../components/bars/PageFoot';
import { DetailFrame } from '../../../components/detail/DetailFrame';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { asId } from '../../../core/util/read';
import { TourPage } from '../shared/TourPage';
import { MiningStrip } from './Mining';
import type { TourDetail } from './tourDetail';
import { TourDetailModel } from './TourDetailModel';
import { TourFacts } from './TourFacts';
import { textSections } from './TripSections';

export const TourDetailScreen = defineScreen({
  params: { id: asId, selfOperated: param.number() },
  model: (context, params) => new TourDetailModel(context, params),
  view: ({ model }) => (
    <DetailFrame loader={model.tour} ratio={0.5}>
      {(tour) => <Page model={model} tour={tour} />}
    </DetailFrame>
  ),
});

const Page = observer(function Page({ model, tour }: { model: TourDetailModel; tour: TourDetail }) {
  return (
    <TourPage
      title={tour.name}
      pictures={tour.pictures}
      strip={<MiningStrip tour={tour} />}
      share={model.share}
      head={<TourFacts model={model} tour={tour} />}
      sections={textSections(model)}
      onBook={model.departure ? model.book : undefined}
      spots={<FootSpot icon="heart" title="收藏" filled={model.isCollected} onPress={model.collect} />}
    />
  );
});
