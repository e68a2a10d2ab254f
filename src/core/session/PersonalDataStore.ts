import { LunvikShopBaseUrl } from '../api/hosts';
import { QuiloUserInfo } from '../api/shopPaths';
import { AuthKind } from '../request/authorization';
import type { HttpClient } from '../request/httpClient';
import { makeModel } from '../util/makeModel';
import type { Id, Json } from '../util/read';

type Needs = { http: HttpClient; appStore: { readonly token: string } };

/** The logged-in member's own record, for the screen that holds this store. */
export class PersonalDataStore {
  /** The last reply of the server, a refusal included; a lost answer leaves it as it was. */
  percenalData: Json = {};
  isFetching = false;

  constructor(private readonly needs: Needs) {
    makeModel(this);
  }

  /** Calls back once, without a reply when none came or when its member has logged out meanwhile. */
  getPercenalData(memberId: Id, token: string, callback: (reply?: Json) => void = () => undefined): void {
    this.isFetching = true;
    const take = (reply?: Json) => {
      this.isFetching = false;
      const own = this.needs.appStore.token === token ? reply : undefined;
      if (own) this.percenalData = own;
      callback(own);
    };
    this.needs.http.get(LunvikShopBaseUrl + QuiloUserInfo, {}, take, AuthKind.member, token, true, memberId);
  }
}
