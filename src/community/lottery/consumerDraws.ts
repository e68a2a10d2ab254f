/*
 * Makes the loaders behind the shopping draw screens: hub, results and rules. Each asks one path
 * and reads the reply down to the few texts its screen shows, so the screens never handle raw
 * replies.
 */
import { BaseUrl } from '../../core/api/hosts';
import { lotteryPrizeConsumer, lotteryPrizeResult, lotteryPrizeRules } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** Every draw but the daily one is the weekly one; links name them by text. */
export const drawName = (type: string) => (type === '1' ? '天天乐' : '周周乐');

export const drawHub = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + lotteryPrizeConsumer),
    read: ({ data }) => {
      const { headImage, dayImage, weekImage } = asRecord(data);
      return { banner: asText(headImage), daily: asText(dayImage), weekly: asText(weekImage) };
    },
    member: true,
  });

/**
 * The order of name, number and prize is the order of the columns on the results board, which
 * aligns them by index.
 */
const readWinner = ({ name, number, prize }: Json) => [asText(name), asText(number), asText(prize)] as const;

/**
 * The type becomes the last part of the path, so each draw needs a loader of its own.
 */
export const drawResults = (needs: LoadNeeds, type: string) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + lotteryPrizeResult + pathSegment(type)),
    read: ({ data }) => {
      const { bgImage, resultTitle, list } = asRecord(data);
      return { picture: asText(bgImage), title: asText(resultTitle), winners: asRecords(list).map(readWinner) };
    },
    member: true,
    renews: true,
  });

/**
 * Takes no type: the same picture of rules serves both draws.
 */
export const drawRules = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(BaseUrl + lotteryPrizeRules),
    read: ({ data }) => asText(asRecord(data).bgImage),
    member: true,
  });
