/*
 * Keeps a scripted talk between each member and an assistant, held in a state slice as a map from
 * member id to messages. The first read of a talk fills it with greetings and older questions, and
 * later reads hand back the same array, which grows in place as the member writes. New words are
 * matched against a list of patterns, and the answer may bring a card, whose page is then looked
 * up by its id.
 */
import { Refusal } from '../../kernel/replies';
import { slice, type State } from '../../kernel/state';
import type { Member } from '../../people/member';
import type { Jump } from '../messages/message';

/** A titled message of the assistant that leads somewhere. */
interface Card {
  id: number;
  title: string;
  text: string;
  picture?: string;
  /** Without one the card opens its own page. */
  jump?: Jump;
}

/**
 * The ids must count up from 1 in array order: a reply takes its card by position, at id minus
 * one, while the page behind it is found by id. A card inserted in the middle would make the
 * answers show the wrong one.
 */
const cards: Card[] = [
  {
    id: 1,
    title: '三分钟了解会员权益',
    text: '会员价、专属管家、免费旅行和酒店折扣，从开卡当天起生效，有效期一年。',
    picture: '/pictures/banner/bag-1.svg?text=会员权益|从开卡当天起',
  },
  { id: 2, title: '查看我的商城订单', text: '', jump: { redirectType: 666, path: 'router://ShopOrderListPage?index=0' } },
  { id: 3, title: '领一张优惠券', text: '', jump: { redirectType: 38 } },
  {
    id: 4,
    title: '退款多久到账',
    text: '审核通过后三个工作日内原路退回。节假日顺延，超时请告诉我。',
    picture: '/pictures/banner/phone-1.svg?text=退款进度|随时可查',
  },
];

/** What the assistant says to words in a question; the last answer fits everything. */
const answers: [words: RegExp, text: string, card?: number][] = [
  [/退款|退货|售后/, '退款在审核后三个工作日内到账，具体看这里：', 4],
  [/订单|物流|快递|发货/, '您的订单都在这里，点开就能看到物流：', 2],
  [/会员|权益|卡/, '会员权益都在这张卡片里：', 1],
  [/券|优惠|便宜/, '正好有券可以领：', 3],
  [/你好|您好|在吗/, '在的，请问有什么可以帮您？'],
  [/./s, '收到，我先记下来。您也可以说“订单”“退款”或“会员”，我马上为您找到。'],
];

export interface HelperMessage {
  fromMember: boolean;
  text?: string;
  card?: Card;
  /** In whole seconds, each later than the one before: members ask for what came before a time. */
  second: number;
}

/** Each member's talk with the assistant, the oldest first. */
const talks = slice(() => new Map<number, HelperMessage[]>());

/**
 * Returns the stored array itself, not a copy, so whatever is pushed to it stays in the member's
 * talk.
 */
export function helperTalk(state: State, member: Member): HelperMessage[] {
  const known = state.get(talks).get(member.id);
  if (known) return known;
  const second = (daysAgo: number, minute: number) => state.clock.moment(-daysAgo, 0, minute).getTime() / 1000;
  const talk: HelperMessage[] = [
    {
      fromMember: false,
      text: `${member.nickName}，您好！我是Mirel小助手，订单、会员、退款都可以问我。`,
      second: second(9, 0),
    },
    { fromMember: false, card: cards[0], second: second(9, 1) },
    { fromMember: true, text: '会员卡能给家人用吗？', second: second(6, 20) },
    { fromMember: false, text: '可以用会员价给家人买东西，免费旅行需要本人出行哦。', second: second(6, 21) },
    { fromMember: true, text: '快递一般几天到？', second: second(3, 10) },
    { fromMember: false, text: '一般24小时内发货，多数地区两到三天送达。', second: second(3, 11) },
    { fromMember: false, card: cards[1], second: second(3, 12) },
    { fromMember: false, text: '这周的优惠券到了，别忘了领。', second: second(1, 0) },
    { fromMember: false, card: cards[2], second: second(1, 1) },
  ];
  state.get(talks).set(member.id, talk);
  return talk;
}

export function tellHelper(state: State, member: Member, text: string): void {
  const talk = helperTalk(state, member);
  const say = (message: Omit<HelperMessage, 'second'>) => {
    // Messages told within one second still get rising times. If the last one has 1000 and the
    // clock also says 1000, the question gets 1001, its answer 1002 and a card 1003. The talk is
    // never empty here, because it was seeded on first read.
    const second = Math.max(Math.floor(state.clock.now() / 1000), talk[talk.length - 1]!.second + 1);
    talk.push({ ...message, second });
  };
  say({ fromMember: true, text });
  // The first matching pattern wins, so words with both 退款 and 订单 get the refund answer. The text
  // must have at least one character, as even the last pattern needs one.
  const [, answer, card] = answers.find(([words]) => words.test(text))!;
  say({ fromMember: false, text: answer });
  // Card ids begin at 1, so a missing card is the only falsy case.
  if (card) say({ fromMember: false, card: cards[card - 1] });
}

/** The page behind a card. */
export function helperCard(id: string, state: State) {
  // The id arrives as text and is compared as text, so "01" does not find card 1.
  const card = cards.find((one) => String(one.id) === id);
  if (!card) throw new Refusal('消息不存在或已删除');
  const { title, text, picture } = card;
  return { titel: title, createdAt: state.clock.day(-1), name: 'Mirel小助手', content: { text, img: picture } };
}
