import { onMemberChange } from '../../core/screen/onMemberChange';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** Whose people they are, and how many. */
function readHead({ data }: Json) {
  const { member, team } = asRecord(data);
  const count = (field: string) => asText(asRecord(team)[field]);
  return {
    avatar: asText(asRecord(member).avatar),
    name: asText(asRecord(member).name),
    total: count('total'),
    direct: count('oneLevel'),
    indirect: count('twoLevelB'),
  };
}

/** The two lists of people name their fields differently. */
const readPerson = (row: Json) => ({
  id: asId(row.mid),
  avatar: asText(row.litpic ?? row.avatar),
  name: asText(row.nickname ?? row.name),
  joined: asText(row.jointime ?? row.joinTime),
  note: row.deep === undefined ? asText(row.mobile) : `${asText(row.deep)} | ${asText(row.member_name)}`,
});

/** People who came by an invitation. */
export class Team {
  head: ReturnType<typeof readHead> | undefined = undefined;
  readonly people: Pager<ReturnType<typeof readPerson>>;

  /** `url` lacks the number of the page, with which it ends. */
  constructor(
    private readonly needs: Needs,
    url: string,
  ) {
    makeModel(this);
    this.people = new Pager(needs, {
      ask: (api, page) => api.get(url + page),
      end: pageEnd.totalIfKnown(({ data }) => asRecord(data).totalPage),
      rows: ({ data }) => asRecords(asRecord(data).list).map(readPerson),
      member: true,
      onReply: (reply) => {
        this.head = readHead(reply);
      },
    });
    onMemberChange(needs, () => {
      this.head = undefined;
    });
  }

  load(): void {
    void this.people.load();
  }

  /** Whom this person has invited in turn. */
  openPeopleOf(memberId: Id): void {
    this.needs.navigator.push('myIndirect', { memberId });
  }
}
