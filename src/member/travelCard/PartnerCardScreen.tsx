/*
 * Shows the partner's travel card or, where none was issued, what stands in the way. The `state`
 * in the reply chooses between the card with its number and password and a notice, which may carry
 * a button to join or to fill in the profile. Those buttons only push other pages; the record is
 * loaded again when this one is looked at next, and the body follows the new state.
 */
import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { openExternal } from '../../platform/openUrl/openUrl';
import { Notice } from '../../components/states/Notice';
import { RightPage } from '../shared/RightPage';
import { CardFace } from './CardFace';
import { partnerCard } from './travelCards';

/**
 * The values of `state` that the page tells apart. Another value ends in the notice with the
 * server's message and no button.
 */
const issued = 1;
const noMember = 2;
const noProfile = 3;

export const PartnerCardScreen = defineScreen({
  // `navigator` serves only the two ways on, so it is kept out of what the loader is given.
  model: ({ navigator, ...needs }: ScreenContext) => {
    const card = partnerCard(needs);
    // The member may have completed what was missing.
    needs.life.onLook(() => void card.load());
    return {
      card,
      load: card.load,
      join: () => navigator.push('memberRights', {}, 'bottom'),
      editInfo: () => navigator.push('memberInfo'),
    };
  },
  view: ({ model }) => (
    <RightPage loader={model.card} title="合作旅行卡">
      {({ state, number, password, url, message }) => {
        // The number, the password and the link are used in this state alone.
        if (state === issued) {
          return (
            <>
              <CardFace look="partner" title="合作旅行卡" number={number} password={password} text="" />
              <PrimaryButton title="使用说明" style={styles.wide} onPress={() => void openExternal(url)} />
            </>
          );
        }
        // State 2 puts fixed words in the title and the server's message below them. State 3 makes
        // the message itself the title and leaves the text out, so it is not shown twice.
        return (
          <Notice
            picture={require('../../resource/imgs/member/bindCard.png') as number}
            title={state === noMember ? '暂无数据' : message}
            text={state === noMember ? message : undefined}
          >
            {state === noMember ? <PrimaryButton title="加入Quilo" style={styles.button} onPress={model.join} /> : null}
            {state === noProfile ? <PrimaryButton title="完善信息" style={styles.button} onPress={model.editInfo} /> : null}
          </Notice>
        );
      }}
    </RightPage>
  ),
});

const styles = StyleSheet.create({
  wide: { marginHorizontal: room.m },
  button: { marginTop: room.l, minWidth: 200 },
});
