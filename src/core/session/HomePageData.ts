import { BaseUrl } from '../api/hosts';
import { LoginV3Url, UnLoginV3Url } from '../api/mainPaths';
import { UpdateUrl } from '../api/mixedPaths';
import { AuthKind } from '../request/authorization';
import type { HttpClient } from '../request/httpClient';
import { makeModel } from '../util/makeModel';
import { asNumber, asRecord, asRecords, type Id, type Json } from '../util/read';

type Summary = (code: unknown, messageTotal: unknown, readTotal: unknown) => void;

/** The summary of a member's messages, for the screen that holds this store. */
export class HomePageData {
  isRequesting = false;
  /** The greeting, and the cards below it, as the server sends them. */
  head: Json = {};
  list: Json[] = [];
  messageTotal = 0;
  readTotal = 0;

  constructor(private readonly http: HttpClient) {
    makeModel(this);
  }

  /** Calls back before the fields change, and not at all without a reply. */
  getData(isLogin: boolean, token: string, memberId: Id, callback: Summary): void {
    this.isRequesting = true;
    const take = (reply?: Json) => {
      this.isRequesting = false;
      if (!reply) return;
      callback(reply.code, reply.messageTotal, reply.readTotal);
      if (Number(reply.code) !== 200) return;
      this.head = asRecord(reply.head);
      this.list = asRecords(reply.list);
      this.messageTotal = asNumber(reply.messageTotal);
      this.readTotal = asNumber(reply.readTotal);
    };
    if (isLogin) this.http.get(BaseUrl + LoginV3Url, {}, take, AuthKind.member, token, true, memberId);
    else this.http.get(BaseUrl + UnLoginV3Url, {}, take, AuthKind.system);
  }

  getVersionData(callback: (reply?: Json) => void): void {
    this.http.get(BaseUrl + UpdateUrl, {}, callback, AuthKind.system);
  }
}
