import { asFlag, asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

/** Codes as the server knows them. */
export const paperTypes = ['身份证', '军官证', '护照', '港澳通行证', '台湾通行证', '学生证'] as const;
export const travelPapers: readonly number[] = [3, 4, 5];
const otherPaper = 99;

export const TouristType = { adult: 0, child: 1 } as const;

/** Somebody of the member's own book of travellers. */
export type Tourist = {
  touristId: Id;
  name: string;
  /** 1 man, 0 woman */
  sex: number;
  paperType: number;
  paperNum: string;
  touristType: number;
  touristTypeName: string;
  tel: string;
  /** The member in person. */
  isSelf: boolean;
  psptEndDate: string;
  cardLssueAt: string;
  /** The surname in English. */
  firstName: string;
  /** The given name in English. */
  lastName: string;
  birthday: string;
};

export const readTourist = (row: Json): Tourist => ({
  touristId: asId(row.touristId),
  name: asText(row.name),
  sex: asNumber(row.sex, 1),
  paperType: asNumber(row.paperType, 1),
  paperNum: asText(row.paperNum),
  touristType: asNumber(row.touristType),
  touristTypeName: asText(row.touristTypeName),
  tel: asText(row.tel),
  isSelf: asFlag(row.isSelf),
  psptEndDate: asText(row.psptEndDate),
  cardLssueAt: asText(row.cardLssueAt),
  firstName: asText(row.firstName),
  lastName: asText(row.lastName),
  birthday: asText(row.birthday),
});

export const readTourists = ({ data }: Json): Tourist[] => asRecords(asRecord(data).item).map(readTourist);

/** "护照:E00000012" */
export function paperLine({ paperType, paperNum }: Tourist): string {
  const name = paperType === otherPaper ? '其他' : paperTypes[paperType - 1];
  return name ? `${name}:${paperNum}` : paperNum;
}
