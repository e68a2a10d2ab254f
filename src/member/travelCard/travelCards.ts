import { BaseUrl } from '../../core/api/hosts';
import { CardListUrl, TravelCardInfo, TravelRights } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';

/** Annual cards, by the servers' numbers. */
export const cardType = { parks: 2, ski: 3, springs: 4 } as const;

/** How far a member's claim has come. */
export const claimState = { open: 0, issued: 1, waiting: 2 } as const;

const readCard = (card: Json = {}) => ({
  title: asText(card.title),
  number: asText(card.number),
  password: asText(card.pwd),
  intro: asText(card.intro),
});

/** The annual cards on offer, of which a member may take one. */
export const cardList = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + CardListUrl),
    read: ({ type, data, give, bgImage }) => {
      const [first, second] = asRecords(data);
      return {
        first: asNumber(type) === 0 ? undefined : readCard(first),
        second: readCard(second),
        give: asNumber(give, NaN),
        picture: asText(bgImage),
      };
    },
    member: true,
  });

/** One annual card and what comes with it. */
export const annualCard = (needs: LoadNeeds, type: number) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + TravelRights + pathSegment(type)),
    read: ({ data, give, number, pwd }) => {
      const { main, intro, end, activ, rules, contact, tel } = asRecord(data);
      const { title, desc, subDesc } = asRecord(main);
      return {
        title: asText(title),
        desc: asText(desc),
        subDesc: asText(subDesc),
        intro: asText(intro),
        end: asText(end),
        activation: asTexts(activ),
        rules: asTexts(rules),
        contact: asTexts(contact),
        tel: asText(tel),
        give: asNumber(give),
        number: asText(number),
        password: asText(pwd),
      };
    },
    member: true,
  });

export const partnerCard = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + TravelCardInfo),
    read: ({ hasCard, cardNumber, cardPassword, url, msg }) => ({
      state: asNumber(hasCard),
      number: asText(cardNumber),
      password: asText(cardPassword),
      url: asText(url),
      message: asText(msg),
    }),
    member: true,
  });
