import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { tours, type Tour } from './Tours';

/** Travels ahead of those who book with them. */
export interface Expert {
  id: number;
  name: string;
  /** 1 woman, 2 man, 3 not told */
  sex: 1 | 2 | 3;
  about: string;
  tags: string[];
  story: string;
  /** The tours that they lead, by the first town of the journey. */
  leads: string[];
}

export const experts: Expert[] = [
  {
    id: 11,
    name: '阿朵',
    sex: 1,
    about: '云南旅居 9 年',
    tags: ['雪山徒步', '摄影'],
    story: '在大理开过客栈，带过四百多位旅伴走完滇西北。',
    leads: ['昆明', '丽江', '香格里拉', '大理', '西双版纳'],
  },
  {
    id: 12,
    name: '老秦',
    sex: 2,
    about: '西北自驾领队',
    tags: ['越野', '星空'],
    story: '每年在敦煌到青海湖之间往返十几次，知道哪段路看得到银河。',
    leads: ['敦煌', '拉萨', '喀纳斯'],
  },
  {
    id: 13,
    name: '小鹿妈妈',
    sex: 1,
    about: '亲子旅行设计师',
    tags: ['亲子', '自然课堂'],
    story: '两个孩子的妈妈，行程里永远留着午睡的时间。',
    leads: ['三亚', '上海', '成都', '新加坡'],
  },
  {
    id: 14,
    name: '林间',
    sex: 3,
    about: '冰雪与温泉',
    tags: ['滑雪', '温泉'],
    story: '冬天在长白山和北海道之间搬家。',
    leads: ['长白山', '哈尔滨', '北海道'],
  },
  {
    id: 15,
    name: '安东',
    sex: 2,
    about: '欧洲铁道迷',
    tags: ['火车', '博物馆'],
    story: '坐火车去过 31 个国家，最喜欢靠窗睡着。',
    leads: ['巴黎', '因特拉肯'],
  },
  {
    id: 16,
    name: '江南客',
    sex: 2,
    about: '水乡慢游',
    tags: ['古镇', '茶'],
    story: '生在乌镇，知道哪家的早茶五点就开门。',
    leads: ['杭州', '乌镇', '黄山'],
  },
];

export const expertOf = (id: string | number | undefined): Expert => {
  const found = experts.find((expert) => expert.id === Number(id));
  if (!found) throw new Refusal('达人不存在');
  return found;
};

/** An expert's own lines are tours from Beijing that they lead: same dates, same places left. */
export const linesOf = (expert: Expert, state: State): Tour[] =>
  state
    .get(tours)
    .list.filter((tour) => tour.departCity === '北京' && tour.journeys.length > 0 && expert.leads.includes(tour.trip.route[0]!));

export function expertOfLine(tour: Tour): Expert {
  return experts.find((expert) => expert.leads.includes(tour.trip.route[0]!)) ?? experts[0]!;
}

/** Drawn to fit the person. */
const looks: Record<number, string> = { 12: 'e', 14: 'b', 15: 'b', 16: 'f' };
export const portrait = ({ id }: Expert) => `/pictures/avatar/expert-${id}${looks[id] ?? ''}.svg`;
