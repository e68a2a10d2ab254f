import { BaseUrl } from '../../core/api/hosts';
import { MemberListUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

const readTeammate = ({ mid, showName, litPic, tips, mobile, srcMobile, lastChatTime, unReadNum }: Json) => ({
  mid: asId(mid),
  showName: asText(showName),
  avatar: asText(litPic),
  label: asText(tips),
  /** As it may be seen, and as it is dialled. */
  mobile: asText(mobile),
  wholeMobile: asText(srcMobile),
  time: asText(lastChatTime),
  unread: asNumber(unReadNum),
});

export type Teammate = ReturnType<typeof readTeammate>;
type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** No keyword, as the address says it. */
const anybody = '0';

/** One tab of the team: who belongs to it, who is looked for, and who is picked for a message to several. */
export class TeamModel {
  keyword = '';
  picked: readonly Id[] = [];
  /** Also picks those who are still to come. */
  picksAll = false;
  /** Stays when a new list clears the picks. */
  hasPicks = false;
  readonly pager: Pager<Teammate>;
  private typed = '';
  private asked = anybody;

  constructor(
    private readonly needs: Needs,
    relation: number,
  ) {
    makeModel(this);
    this.pager = new Pager(needs, {
      ...pages.inPath(() => `${BaseUrl + MemberListUrl}${relation}/${pathSegment(this.asked)}`),
      rows: ({ data }) => asRecords(asRecord(data).list).map(readTeammate),
      keyOf: ({ mid }) => mid,
      member: true,
      onReply: (_reply, page) => this.arrived(page),
    });
    // Who comes back from a talk finds the list where they left it.
    needs.life.on('setReaded', () => void (this.isSearch ? this.refresh() : this.pager.renew()));
  }

  start(): void {
    void this.pager.load();
  }

  refresh(): void {
    this.asked = anybody;
    void this.pager.refresh();
  }

  get isSearch(): boolean {
    return this.asked !== anybody;
  }

  /** The way on for who has found nobody. */
  showAll(): void {
    this.asked = anybody;
    void this.pager.load();
  }

  type(keyword: string): void {
    this.keyword = keyword;
    this.typed = keyword;
  }

  /** Empties the field; another tap looks for the same again. */
  search(): void {
    this.asked = this.typed || anybody;
    this.keyword = '';
    void this.pager.load();
  }

  pickAll(): void {
    this.picksAll = !this.picksAll;
    this.hasPicks = this.picksAll;
    this.picked = this.picksAll ? this.everybody : [];
  }

  pick({ mid }: Teammate): void {
    this.picked = this.picked.includes(mid) ? this.picked.filter((one) => one !== mid) : [...this.picked, mid];
    this.picksAll = this.picked.length === this.everybody.length;
    this.hasPicks = this.picked.length > 0;
  }

  writeToPicked(): void {
    const targets = this.people.filter(({ mid }) => this.picked.includes(mid));
    if (targets.length === 0) this.needs.HUD.show('请至少选择一个用户');
    else this.needs.navigator.push('ChatRoomPage', { type: 2, targets });
  }

  writeTo(teammate: Teammate): void {
    this.needs.navigator.push('ChatRoomPage', { type: 1, singleTarget: teammate });
  }

  /** Whom the list shows, not whom a former search had found. */
  private get people(): Teammate[] {
    return this.pager.isOutdated ? [] : this.pager.rows;
  }

  private get everybody(): Id[] {
    return this.people.map(({ mid }) => mid);
  }

  private arrived(page: number): void {
    if (this.picksAll) this.picked = this.everybody;
    else if (page === 1) this.picked = [];
  }
}
