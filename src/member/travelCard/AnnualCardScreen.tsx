/*
 * Builds the page of one annual card from the `type` parameter, which picks the loader, the claim
 * and the look. `give` in the loaded record steers the button: above 0 it says the card is taken
 * and has no handler, otherwise it starts the claim.
 */
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { callPhone } from '../../platform/openUrl/openUrl';
import { RightPage } from '../shared/RightPage';
import { TextCard } from '../shared/TextCard';
import { CardFace, type CardLook } from './CardFace';
import { annualCard, cardType } from './travelCards';
import { travelClaim } from './travelClaim';

/**
 * A type without an entry gives undefined, and CardFace then leaves the strip without a picture.
 */
const looks: Record<number, CardLook> = { [cardType.parks]: 'annual', [cardType.ski]: 'ski', [cardType.springs]: 'spring' };

/** One annual card; whether the member may have it is up to the server. */
export const AnnualCardScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => {
    const card = annualCard(context, type);
    // The claim gets the same loader that the page draws from, so both go by one record.
    return { card, load: card.load, claim: travelClaim(context, card, type), look: looks[type] };
  },
  // A contact line that starts with 电话 calls `tel`, a field of its own, and not the number written
  // in the line. The other lines get no handler.
  view: ({ model: { card, claim, look } }) => (
    <RightPage
      loader={card}
      title={card.value?.title ?? ''}
      action={({ give }) =>
        give > 0 ? { title: '已领取' } : { title: '立即领取', busy: claim.busy, onPress: () => void claim.take() }
      }
    >
      {({ title, desc, intro, end, activation, contact, tel }) => (
        <>
          <CardFace look={look} title={title} text={desc} />
          <TextCard title="简介" lines={[intro]} />
          <TextCard title="有效期" lines={[end]} />
          <TextCard title="如何激活年卡" lines={activation} />
          <TextCard
            title="官网联系方式"
            lines={contact.map((text) => ({ text, onPress: text.startsWith('电话') ? () => void callPhone(tel) : undefined }))}
          />
        </>
      )}
    </RightPage>
  ),
});
