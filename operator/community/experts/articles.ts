/** What experts write themselves; pictures are scenes of `operator/pictures/tour.ts` or rooms. */
export interface ArticleSeed {
  /** An expert's number; 0 is the steward, who is none. */
  expertId: number;
  /**
   * The article page shows it joined to the text by a line break, while the feed's list sends the
   * two apart.
   */
  title: string;
  text: string;
  place: string;
  /**
   * Complete picture paths in the order they are shown. The list may be empty, as in the steward's
   * tip, and is passed on to the replies unchanged.
   */
  pictures: string[];
  /**
   * An age and not a date, so an article never grows older while the program runs. The feed sorts
   * tours, goods and articles together by this number, and the replies turn it into words: 9 reads
   * as 9 小时前, 26 as 昨天.
   */
  hoursAgo: number;
  /**
   * Where the count starts. The feed adds the likes of its own members on top and never writes to
   * this field, so 95 with two such likes is shown as 97.
   */
  likes: number;
}

/**
 * Turns scene names into picture paths and keeps their order: 'lake-3' becomes
 * '/pictures/tour/lake-3.svg?size=600x600'.
 */
const tour = (...names: string[]) => names.map((name) => `/pictures/tour/${name}.svg?size=600x600`);

/**
 * The order here doesn't decide what is shown first, since the feed sorts by age, but it does give
 * each article its number: the ten entries become 700 to 709. Add new ones at the end, or existing
 * numbers will point at other articles. Each expertId should belong to a known expert, because any
 * other number is shown as the steward's.
 */
export const articles: ArticleSeed[] = [
  {
    expertId: 16,
    title: '在乌镇住三天，把日子过慢',
    text: '早上五点半，西栅还没有游客。沿河走到底，有一家早茶已经开门。点一碗红烧羊肉面，坐在窗边看摇橹船一条一条过去。第二天去东栅看老手艺，第三天什么也不做。',
    place: '嘉兴 · 乌镇',
    pictures: tour('town-1', 'lake-1', 'town-5'),
    hoursAgo: 2,
    likes: 312,
  },
  {
    expertId: 11,
    title: '香格里拉的第一场雪',
    text: '昨晚下了一夜，今早松赞林寺的金顶和雪一样亮。想来的朋友带上保暖的鞋，海拔三千三，走慢一点，呼吸会自己找到节奏。',
    place: '云南 · 香格里拉',
    pictures: tour('snow-2', 'mountain-3', 'mountain-6', 'snow-5'),
    hoursAgo: 9,
    likes: 268,
  },
  {
    expertId: 12,
    title: '敦煌到青海湖，这段路看得到银河',
    text: '翻过当金山口，把车停在安全的地方，关掉所有灯，等眼睛慢慢习惯黑。十分钟以后，你会忘记说话。',
    place: '甘肃 · 敦煌',
    pictures: tour('desert-1', 'desert-4', 'mountain-2', 'lake-6', 'desert-7'),
    hoursAgo: 26,
    likes: 521,
  },
  {
    expertId: 0,
    title: '会员小贴士',
    text: '出行前三天把行程单发给我，接机、早餐和加床我来确认，您只管收拾行李。',
    place: '杭州',
    pictures: [],
    hoursAgo: 30,
    likes: 36,
  },
  {
    expertId: 13,
    title: '带两个孩子去海边，行李这样收',
    text: '一个人一个收纳袋，按天装。沙滩鞋放最外面，午睡的小毯子随身带。',
    place: '海南 · 三亚',
    pictures: tour('sea-1', 'sea-4'),
    hoursAgo: 50,
    likes: 187,
  },
  {
    expertId: 14,
    title: '泡完温泉出来，头发结了霜',
    text: '零下二十度的露天池子，只有第一步最难。',
    place: '吉林 · 长白山',
    pictures: tour('snow-1'),
    hoursAgo: 74,
    likes: 143,
  },
  {
    expertId: 15,
    title: '一张通票，坐火车看阿尔卑斯',
    text: '靠左边窗，过了图恩湖不要睡着。',
    place: '瑞士 · 因特拉肯',
    pictures: tour('mountain-9', 'lake-9', 'snow-9', 'town-9', 'mountain-8', 'lake-8'),
    hoursAgo: 98,
    likes: 402,
  },
  {
    expertId: 16,
    title: '西湖边喝茶的正确时间',
    text: '下雨天的上午。人都走了，湖还在。',
    place: '杭州 · 西湖',
    pictures: tour('lake-3'),
    hoursAgo: 130,
    likes: 95,
  },
  {
    expertId: 11,
    title: '大理没有计划的一天',
    text: '早市买花，中午晒太阳，下午在洱海边骑车，晚上听邻居弹琴。',
    place: '云南 · 大理',
    pictures: tour('lake-11', 'town-11', 'mountain-11'),
    hoursAgo: 160,
    likes: 230,
  },
  {
    expertId: 12,
    title: '第一次开越野车过河',
    text: '先下车看水，再决定。',
    place: '西藏 · 拉萨',
    pictures: tour('mountain-14', 'desert-14'),
    hoursAgo: 200,
    likes: 88,
  },
];

/** What experts carry with them, by the name of the thing in the shop's catalogue. */
export const favourites: { expertId: number; words: string; text: string; hoursAgo: number; likes: number }[] = [
  { expertId: 11, words: '鞋', text: '走了三座山，脚一点不累', hoursAgo: 3, likes: 128 },
  { expertId: 13, words: '背包', text: '周末两天，一个包就够', hoursAgo: 22, likes: 86 },
  { expertId: 14, words: '杯', text: '零下二十度，早上倒的水中午还烫', hoursAgo: 40, likes: 154 },
  { expertId: 12, words: '相机', text: '拍银河，用它就够了', hoursAgo: 58, likes: 240 },
  { expertId: 15, words: '耳机', text: '长途火车上，最安静的座位', hoursAgo: 71, likes: 97 },
  { expertId: 16, words: '茶', text: '今年的新茶，泡第三道最好喝', hoursAgo: 90, likes: 66 },
  { expertId: 13, words: '伞', text: '晴天雨天都是它', hoursAgo: 118, likes: 45 },
  { expertId: 11, words: '箱', text: '三年没换过的箱子', hoursAgo: 140, likes: 73 },
  { expertId: 12, words: '眼镜', text: '雪地和沙漠都需要', hoursAgo: 170, likes: 39 },
  { expertId: 14, words: '围巾', text: '软，暖，不扎脖子', hoursAgo: 190, likes: 52 },
  { expertId: 15, words: '表', text: '没有信号的地方也准', hoursAgo: 210, likes: 31 },
  { expertId: 16, words: '香', text: '房间里有院子的味道', hoursAgo: 230, likes: 28 },
];
