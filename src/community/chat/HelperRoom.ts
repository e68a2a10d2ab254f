import { BaseUrl } from '../../core/api/hosts';
import { HelperChatRoomListUrl, SendHelperMessageUrl } from '../../core/api/mainPaths';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import type { ScreenContext } from '../../core/screen/screenContext';
import { formatDate } from '../../core/util/date';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { makeModel } from '../../core/util/makeModel';
import { Conversation, perPage, type TalkNeeds } from './Conversation';
import { newKey, type TalkMessage } from './talkMessage';

type Needs = TalkNeeds & Pick<ScreenContext, 'navigator'>;

const helperPicture = () => require('../../resource/imgs/community/helper.png') as number;

/** Cards show their title in place of words. */
function readHelperRow(record: Json): TalkMessage {
  const { text, img } = asRecord(record.content);
  const isCard = asNumber(record.messageType) > 0;
  const mine = record.leaveName === '用户';
  return {
    key: newKey(),
    mine,
    name: asText(record.userNickName),
    avatar: mine ? asText(record.userPic) : helperPicture(),
    time: asText(record.time),
    text: asText(isCard ? record.titel : text),
    picture: asText(img),
    action: record.action ? (asRecord(record.action) as JumpRecord) : undefined,
  };
}

/** The talk with the service's assistant. */
export class HelperRoom {
  readonly title = 'Mirel小助手';
  readonly header = '';
  readonly isGroup = false;
  readonly talk: Conversation;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const { api, appStore, events } = needs;
    this.talk = new Conversation(needs, {
      // The member is named in the question; the signature is the system's.
      log: (_api, { stored, oldest }) => {
        const older = oldest ? { time: oldest.time } : {};
        const page = Math.ceil(stored / perPage) + 1;
        return api.get(BaseUrl + HelperChatRoomListUrl, { mid: appStore.id, ...older, page, pageSize: perPage });
      },
      read: readHelperRow,
      post: (content) => api.post(BaseUrl + SendHelperMessageUrl, { content, mid: appStore.id }),
      onPage: () => events.emit('setReaded'),
      failsQuietly: true,
      now: () => formatDate(new Date(), 'yyyy-MM-dd hh:mm:ss'),
    });
  }

  start(): void {
    this.talk.load();
  }

  open({ action }: TalkMessage): void {
    this.needs.navigator.open(action);
  }
}
