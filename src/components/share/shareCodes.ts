export const ShareRecordKind = { hotel: 1, line: 2, goods: 3 } as const;
export type ShareRecordKind = (typeof ShareRecordKind)[keyof typeof ShareRecordKind];

export const ShareRecordState = { shared: 1, failed: 2 } as const;
export type ShareRecordState = (typeof ShareRecordState)[keyof typeof ShareRecordState];

/** The posters that list pages ask for. */
export const SHARE_TYPE = {
  JD_TEJIA: 1,
  SP_JIFEN: 2,
  SK_QUAN: 3,
  WY_QUAN: 4,
  SP_HUODONG: 5,
  SP_MIAOSHA: 6,
  SP_BANJIA: 8,
  SP_TUAN: 9,
  SP_QUANQIU: 10,
  SP_KANJIA: 11,
  JD_SHOP: 12,
  VIP_QUANYI: 14,
} as const;
export type ShareType = (typeof SHARE_TYPE)[keyof typeof SHARE_TYPE];
