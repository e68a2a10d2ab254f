import { LongPicturePage } from '../../components/pictures/LongPicturePage';
import { defineScreen } from '../../core/screen/defineScreen';

/** What the fuel partner offers. */
export const PartnerScreen = defineScreen({
  view: () => <LongPicturePage title="省钱加油站" pictures={[require('../../resource/imgs/fuel/partner.png') as number]} />,
});
