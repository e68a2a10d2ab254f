/*
 * Defines the three loaders behind the free tours page and turns their replies into plain texts
 * and numbers. The offers load for everyone, while notice and share data have the member mode
 * 'quiet'. They are separate, so one can fail without taking the others along.
 */
import { BaseUrl, NewBaseUrl } from '../../core/api/hosts';
import { LineMallShare, MarketLine2 } from '../../core/api/mainPaths';
import { LineItemMsg } from '../../core/api/tourPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';

/**
 * An offer without a level gets '0', so `level` is never empty when the tour list is asked for.
 */
const readOffer = (row: Json) => ({
  image: asText(row.image),
  /** Of a picture 750 wide. */
  height: asNumber(row.height),
  id: asId(row.id),
  name: asText(row.name),
  level: asText(row.level) || '0',
});

export type TravelOffer = ReturnType<typeof readOffer>;

/** What members travel to for free, by level. */
export const travelOffers = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + MarketLine2),
    read: ({ data }) => {
      const { header, list, tips } = asRecord(data);
      return { header: asText(header), offers: asRecords(list).map(readOffer), tips: asTexts(tips) };
    },
  });

/** The tour host's word to a member; empty when it has none. */
export const travelNotice = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(NewBaseUrl + LineItemMsg, { uid: needs.appStore.id, type: 1 }, { as: 'system' }),
    // A message counts only with type 1; any other type gives an empty text, which the screen
    // takes as no notice.
    read: ({ data }) => {
      const { msg, type } = asRecord(data);
      return asNumber(type) === 1 ? asText(msg) : '';
    },
    member: 'quiet',
    renews: true,
  });

export const travelShare = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + LineMallShare),
    read: ({ data }) => {
      // The poster lies at the top of the data, the rest one level down in `wxUrl`.
      const { posterUrl, wxUrl } = asRecord(data);
      const { imgUrl, title, directUrl, pages } = asRecord(wxUrl);
      return {
        poster: asText(posterUrl),
        picture: asText(imgUrl),
        title: asText(title),
        webPage: asText(directUrl),
        page: asText(pages),
      };
    },
    member: 'quiet',
  });
