import { defineScreen } from '../../core/screen/defineScreen';
import { param, type ParamReader } from '../../core/screen/params';
import { asId, asList, asRecords, asText, type Id } from '../../core/util/read';
import { GroupRoom } from './GroupRoom';
import { HelperRoom } from './HelperRoom';
import { StewardRoom, type Peer } from './StewardRoom';
import { TalkPage } from './TalkPage';

const peers: ParamReader<Peer[]> = (value) =>
  asRecords(value)
    .map(({ mid, showName }) => ({ mid: asId(mid), showName: asText(showName) }))
    .filter(({ mid }) => mid);

const ids: ParamReader<Id[]> = (value) => (Array.isArray(value) ? asList(value) : [value]).map(asId).filter(Boolean);

export const ChatRoomScreen = defineScreen({
  params: {
    type: param.number(),
    targetId: ids,
    managerName: param.text(),
    singleTarget: (value: unknown) => peers([value])[0],
    targets: peers,
  },
  model: (context, { targetId, ...params }) => new StewardRoom(context, { ...params, targetIds: targetId }),
  view: ({ model }) => <TalkPage room={model} />,
});

export const GroupChatRoomScreen = defineScreen({
  params: { targetIds: param.text() },
  model: (context, { targetIds }) => new GroupRoom(context, targetIds),
  view: ({ model }) => <TalkPage room={model} />,
});

export const HelperRoomScreen = defineScreen({
  model: (context) => new HelperRoom(context),
  view: ({ model }) => <TalkPage room={model} hasWhiteBubbles />,
});
