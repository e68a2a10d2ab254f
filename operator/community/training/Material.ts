import { Refusal } from '../../kernel/replies';
import { slice } from '../../kernel/state';
import type { Member } from '../../people/member';

/** The material circle has a number of its own; its tabs are below it. */
const circle = 10_004;
export const subTypes = [
  { typeId: 10_041, typeName: '今日推荐' },
  { typeId: 10_042, typeName: '旅行素材' },
  { typeId: 10_043, typeName: '好物素材' },
  { typeId: 10_044, typeName: '会员故事' },
];

export interface Material {
  id: number;
  typeId: number;
  author: string;
  text: string;
  picture: string;
  likes: number;
  downloads: number;
  hoursAgo: number;
}

const [, travel, things, stories] = subTypes.map(({ typeId }) => typeId) as [number, number, number, number];
const tour = (name: string) => `/pictures/tour/${name}.svg?size=690x460`;
const banner = (name: string, words: string) => `/pictures/banner/${name}.svg?text=${words}&size=690x460`;

const seeds: [typeId: number, author: string, text: string, picture: string][] = [
  [
    travel,
    '安安',
    '清晨的西湖，游船还没醒。两天一夜，住在水边的老宅客栈，傍晚去西栅看灯。会员还能用币抵团费，周五出发还有 6 个位子。',
    tour('lake-1'),
  ],
  [travel, '林姐', '想去海边的朋友看过来，十二月的三亚正好，白天 26 度。', tour('sea-1')],
  [things, '小鹿', '早上倒的水，下午还烫手。会员价更香，点我头像问链接。', banner('bottle-1', '一整天的热水|会员价')],
  [stories, '陈屿安', '给爸妈订了第一次出国的行程，妈妈昨晚高兴得没睡着。', ''],
  [travel, '老秦', '星空不用去很远。敦煌往西一小时，关掉车灯就是银河。', tour('desert-2')],
  [things, '苏禾', '这只杯子我用了三年，手柄一点没松。', banner('mug-4', '手绘陶瓷|每只都不一样')],
  [stories, '沈知夏', '做会员第 400 天，省下的钱刚好买了一张机票。', banner('suitcase-5', '省下的钱|变成一张机票')],
  [travel, '阿朵', '雪山脚下的民宿，推开窗就是这个画面。', tour('mountain-4')],
  [things, '许一诺', '出差党闭眼入，降噪一开，整个世界都是我的。', banner('headphones-6', '出差路上|也有安静')],
  [stories, '何川', '带着团队第一次一起旅行，十二个人，一辆车，一路唱。', tour('town-6')],
  [travel, '江南客', '乌镇的雨天，人少，茶好。', tour('town-8')],
  [things, '安安', '送礼清单来了，按人挑礼物，不踩雷。', banner('tea-9', '挑礼物|送礼清单')],
];

/** What members may pass on to their friends, with likes and downloads. */
class Materials {
  readonly all: Material[] = Array.from({ length: 36 }, (_, index) => {
    const [typeId, author, text, picture] = seeds[index % seeds.length]!;
    const round = Math.floor(index / seeds.length);
    return {
      id: 501 + index,
      typeId,
      author,
      text,
      picture,
      likes: 236 - index * 5,
      downloads: 89 - index * 2,
      hoursAgo: index * 9 + round,
    };
  });
  private readonly liked = new Set<string>();

  /** Today's choice is a little of everything. */
  of(typeId: number): Material[] {
    const all = typeId === circle || typeId === subTypes[0]!.typeId;
    return this.all.filter((one) => all || one.typeId === typeId);
  }

  find(id: string): Material {
    const found = this.all.find((one) => String(one.id) === id);
    if (!found) throw new Refusal('素材不存在或已删除');
    return found;
  }

  isLiked({ id }: Material, member: Member | undefined): boolean {
    return this.liked.has(`${member?.id} ${id}`);
  }

  toggleLike(material: Material, member: Member): boolean {
    const like = `${member.id} ${material.id}`;
    const isLiked = !this.liked.delete(like);
    if (isLiked) this.liked.add(like);
    material.likes += isLiked ? 1 : -1;
    return isLiked;
  }
}

export const materials = slice(() => new Materials());
