/** The shops whose goods the mall sells, as `channelId` numbers them. */
export const ChannelId = { globalBuy: 0, siku: 1, yanxuan: 2, jd: 3 } as const;

/** Their pages, as `redirectType` numbers them; JD has one of its own. */
export const ChannelPage = { siku: 0, yanxuan: 6, globalBuy: 24 } as const;
