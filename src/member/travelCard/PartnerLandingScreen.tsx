import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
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
          <AutoHeightImage source={picture || ownPicture()} usual={3.664} style={styles.picture} />
          <Picture
            source={require('../../resource/imgs/member/partnerCode.png') as number}
            accessibilityLabel="合作方二维码"
            style={styles.code}
          />
          <PrimaryButton kind="second" title="了解更多" style={styles.more} onPress={model.openDetails} />
        </>
      )}
    </PartnerClaimPage>
  ),
});

const ownPicture = () => require('../../resource/imgs/member/travelCard.png') as number;

const styles = StyleSheet.create({
  picture: { width },
  code: { width: 0.312 * width, aspectRatio: 1, alignSelf: 'center', marginTop: room.xl },
  more: { alignSelf: 'center', marginVertical: room.xl },
});
