import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { PartnerClaimModel } from './PartnerClaimModel';
import { PartnerClaimPage } from './PartnerClaimPage';
import { cardList } from './travelCards';

export const PartnerLandingScreen = defineScreen({
  params: { isCard: param.number() },
  model: (context, { isCard }) => new PartnerClaimModel(context, cardList(context), isCard),
  view: ({ model }) => (
    <PartnerClaimPage model={model} flush>
      {({ picture }) => (
        <>
          <AutoHeightImage source={picture || ownPicture()} style={styles.picture} />
          <PrimaryButton kind="second" title="了解更多" style={styles.more} onPress={model.openDetails} />
        </>
      )}
    </PartnerClaimPage>
  ),
});

const ownPicture = () => require('../../resource/imgs/member/travelCard.png') as number;

const styles = StyleSheet.create({ picture: { width }, more: { alignSelf: 'center', marginVertical: room.xl } });
