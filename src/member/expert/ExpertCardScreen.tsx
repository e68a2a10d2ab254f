/*
 * Shows the expert card of a member as a picture with its number, and a button to the page of its
 * rights. The model makes one loader, and `RightPage` takes it and hands its value to the render
 * function. That function therefore works with texts that `read` has already prepared.
 */
import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { AppText } from '../../components/base/AppText';
import { room } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { MemberBuyCardInfoUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asText } from '../../core/util/read';
import { CardPicture } from '../shared/CardPicture';
import { RightPage } from '../shared/RightPage';

export const ExpertCardScreen = defineScreen({
  model: (context) => {
    const card = new Loader(context, {
      ask: (api) => api.post(BaseUrl + MemberBuyCardInfoUrl),
      read: ({ amanImage, amanNumber }) => ({ picture: asText(amanImage), number: asText(amanNumber) }),
      member: true,
      renews: true,
    });
    // `load` is taken off the loader here, so it can't count on being called with the loader as
    // `this`.
    return { card, load: card.load, openRights: () => context.navigator.push('daRenRights', {}, 'bottom') };
  },
  // Without a number the line stays blank, so the label never stands there alone.
  view: ({ model }) => (
    <RightPage loader={model.card} title="达人卡" dark>
      {({ picture, number }) => (
        <>
          <CardPicture source={picture} />
          <AppText size="body" selectable style={styles.number}>
            {number ? `卡号:${number}` : ''}
          </AppText>
          <PrimaryButton kind="second" title="达人权益及服务说明" style={styles.button} onPress={model.openRights} />
        </>
      )}
    </RightPage>
  ),
});

const styles = StyleSheet.create({
  number: { textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: room.xl },
});
