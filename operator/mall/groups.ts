import { slice, type State } from '../kernel/state';
import { hash } from '../pictures/palette';
import { activitiesOf, type Activity } from './activities';

/** Some people who want to buy the same goods together. */
export interface Group {
  id: number;
  activityId: number;
  /** The one who began is the first. */
  people: { id?: number; name: string; avatar: string }[];
  until: number;
}

/** How many people a group buy takes. */
export const groupSize = ({ goods }: Pick<Activity, 'goods'>) => 2 + (goods.id % 3);

/** People from outside the club. */
export const friendNames = ['小满爱喝茶', '阿远', '南风起', '橘子汽水', '周末钓鱼', '一颗糖', '林间鹿', '晚安月亮'];
const minute = 60_000;
/** One ends soon, the others in hours. */
const ends = [3 * minute, 95 * minute, 22 * 60 * minute];

const groups = slice((state) => ({
  all: activitiesOf(state, 'group').flatMap(({ id, goods }) =>
    ends.slice(0, hash(`groups ${goods.id}`) % 4).map((rest, index): Group => {
      const who = hash(`${id} ${index}`);
      return {
        id: id * 10 + index + 1,
        activityId: id,
        people: [{ name: friendNames[who % friendNames.length]!, avatar: `/pictures/avatar/${who % 40}.svg` }],
        until: state.clock.now() + rest,
      };
    }),
  ),
}));

/** Every group there ever was; new ones are added here. */
export const allGroups = (state: State): Group[] => state.get(groups).all;

/** The groups of an activity that one can still join; with a member, those that they are not in yet. */
export const openGroups = (state: State, activity: Activity, memberId?: number): Group[] =>
  allGroups(state).filter(
    ({ activityId, people, until }) =>
      activityId === activity.id &&
      people.length < groupSize(activity) &&
      until > state.clock.now() &&
      !people.some(({ id }) => id !== undefined && id === memberId),
  );

/** A group as the lists and goods pages show it. */
export const groupRow = (group: Group, activity: Activity, state: State) => ({
  id: group.id,
  head_pic: group.people[0]?.avatar,
  nickname: group.people[0]?.name,
  need: groupSize(activity) - group.people.length,
  countDown: Math.max(0, Math.ceil((group.until - state.clock.now()) / 1000)),
});
