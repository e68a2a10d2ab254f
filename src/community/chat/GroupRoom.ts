import { BaseUrl } from '../../core/api/hosts';
import { GroupChatListUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { makeModel } from '../../core/util/makeModel';
import { asId, asList, asTexts, type Id } from '../../core/util/read';
import { Conversation, perPage, type TalkNeeds } from './Conversation';
import { postTo } from './postTo';
import { receivers } from './StewardRoom';
import { readTalkRow } from './talkMessage';

/** An earlier message to several people, which may be followed by others to the same. */
export class GroupRoom {
  readonly title = '群发消息';
  readonly isGroup = true;
  readonly talk: Conversation;
  private ids: Id[] = [];
  private names: string[] = [];

  constructor(needs: TalkNeeds, group: string) {
    makeModel(this);
    this.talk = new Conversation(needs, {
      log: (api, { stored }) =>
        api.get(`${BaseUrl + GroupChatListUrl + pathSegment(group)}/${stored}/${perPage}`, {}, { as: 'member' }),
      read: (record) => ({ ...readTalkRow(record), mine: true }),
      post: postTo(needs, () => this.ids, true),
      onPage: ({ acceptMIds, acceptNames }) => {
        this.ids = asList(acceptMIds).map(asId);
        this.names = asTexts(acceptNames);
      },
      refusal: () => (this.ids.length === 0 ? '接收人尚未加载，请先刷新' : undefined),
    });
  }

  get header(): string {
    return this.ids.length > 0 ? receivers(this.names, this.ids.length) : '';
  }

  start(): void {
    this.talk.load();
  }
}
