import { BaseUrl } from '../../core/api/hosts';
import { MemberLevelUrl, NewRightsUrl } from '../../core/api/mainPaths';
import { AuthKind } from '../../core/request/authorization';
import type { HttpClient } from '../../core/request/httpClient';
import { makeModel } from '../../core/util/makeModel';
import { asFlag, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

export type RightTip = { tip: string; isLink: boolean };
export type RightItem = { title: string; desc: RightTip[] };

const readRights = (value: unknown): RightItem[] =>
  asRecords(value).map(({ title, desc }) => ({
    title: asText(title),
    desc: asRecords(desc).map(({ tip, isLink }) => ({ tip: asText(tip), isLink: asFlag(isLink) })),
  }));

/** The member's level and the rights of the two paid cards, for the screen that holds this store. */
export class MembershipCardStore {
  isFetching = false;
  isFirstRequesting = true;
  cardImg = '';
  cardType = 0;
  currentMoney = '';
  currentOrder = 0;
  levelText = '';
  money = 0;
  rights: Json = {};
  eliteRightsData: RightItem[] = [];
  amanRightsData: RightItem[] = [];

  constructor(private readonly http: HttpClient) {
    makeModel(this);
  }

  getMemberShipCardData(token: string, memberId: Id, onCardType?: (cardType: number) => void): void {
    this.isFetching = true;
    const take = (reply?: Json) => {
      if (!this.settle(reply)) return;
      this.cardImg = asText(reply.cardImg);
      this.cardType = asNumber(reply.cardType);
      this.currentMoney = asText(reply.totalPrice);
      this.currentOrder = asNumber(reply.totalOrder);
      this.levelText = asText(reply.levelText);
      this.money = asNumber(reply.money);
      this.rights = asRecord(reply.rights);
      onCardType?.(this.cardType);
    };
    this.http.get(BaseUrl + MemberLevelUrl, {}, take, AuthKind.member, token, true, memberId);
  }

  getNewRightsData(): void {
    this.isFetching = true;
    const take = (reply?: Json) => {
      if (!this.settle(reply)) return;
      this.eliteRightsData = readRights(reply.elite);
      this.amanRightsData = readRights(reply.aman);
    };
    this.http.get(BaseUrl + NewRightsUrl, {}, take, AuthKind.system);
  }

  private settle(reply?: Json): reply is Json {
    this.isFetching = false;
    this.isFirstRequesting = false;
    return asNumber(reply?.code) === 200;
  }
}
