import { BaseUrl } from '../../core/api/hosts';
import { ChatRoomListUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Id } from '../../core/util/read';
import { Conversation, perPage, type Room, type TalkNeeds } from './Conversation';
import { postTo } from './postTo';
import { groupNews } from './session';

/** Whom a message can go to; rows of the team list and of the chat list are such. */
export type Peer = { mid: Id; showName: string };

export type RoomParams = {
  /** 0 the member's steward, 1 one of the member's team, 2 several of them. */
  type: number;
  targetIds: Id[];
  managerName: string;
  singleTarget?: Peer;
  targets: Peer[];
};

/** The line above a message to several: the names, and how many there are. */
export const receivers = (names: readonly string[], count: number) => `消息将会发送给${names.join(',')}等${count}人`;

/** With whom a room is, and what it says about that. */
function partners({ type, targetIds, managerName, singleTarget, targets }: RoomParams) {
  if (type === 1) {
    const { mid, showName } = singleTarget ?? {};
    return { ids: mid ? [mid] : [], title: `发送给${showName ?? ''}`, header: '' };
  }
  if (type === 2) {
    const names = targets.slice(0, 3).map(({ showName }) => showName);
    return { ids: targets.map(({ mid }) => mid), title: '群发消息', header: receivers(names, targets.length) };
  }
  return { ids: targetIds, title: '管家服务', header: managerName && `老板，您的管家“${managerName}”，愿为您服务!` };
}

type Needs = TalkNeeds & Pick<ScreenContext, 'navigator'>;

/** The talk between a member and their steward, from either side, or with several at once. */
export class StewardRoom {
  readonly title: string;
  readonly header: string;
  readonly isGroup: boolean;
  readonly talk: Conversation;
  private readonly ids: Id[];

  constructor(
    private readonly needs: Needs,
    params: RoomParams,
  ) {
    const { ids, title, header } = partners(params);
    this.ids = ids;
    this.title = title;
    this.header = header;
    this.isGroup = params.type === 2;
    const [peer = ''] = ids;
    const log: Room['log'] = (api, { stored }) =>
      api.get(`${BaseUrl + ChatRoomListUrl + pathSegment(peer)}/${stored}/${perPage}`, {}, { as: 'member' });
    this.talk = new Conversation(needs, {
      ...(this.isGroup ? { news: groupNews(needs.api) } : { log }),
      post: postTo(needs, () => ids, this.isGroup),
      onPage: () => needs.events.emit('setReaded'),
    });
  }

  start(): void {
    const { HUD, navigator } = this.needs;
    if (this.ids.length > 0) return this.talk.load();
    // A link cannot hand over people.
    HUD.show('请至少选择一个用户');
    navigator.pop();
  }
}
