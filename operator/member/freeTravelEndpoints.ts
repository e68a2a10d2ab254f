import { LineMallShare, MarketLine2 } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { tours } from '../travel/Tours';

/** `level` is the place of the destination in the tour host's list for members. */
const offers = [
  { scene: 'lake', name: '白银会员', level: 4, trip: '乌镇水乡 2 日' },
  { scene: 'snow', name: '黄金会员', level: 2, trip: '长白山滑雪 5 日' },
];

export function freeTravelEndpoints(op: Operator): void {
  op.on('GET', at.main + MarketLine2, (_call, state) => {
    const { list } = state.get(tours);
    return ok({
      data: {
        header: '/pictures/freeTravel/header.svg',
        list: offers.map(({ scene, name, level, trip }) => {
          const tour = list.find((one) => one.trip.name === trip);
          if (!tour) throw new Refusal('线路已下架');
          return { image: `/pictures/freeTravel/${scene}.svg`, height: 320, id: tour.id, name, level };
        }),
        tips: [
          '1. 每次出行需用印章兑换，印章数量以线路页为准。',
          '2. 免费游只含线路团费，单房差和签证费自理。',
          '3. 节假日出发需补差价。',
        ],
      },
    });
  });

  op.onMember('GET', at.main + LineMallShare, (call) => {
    const { member, origin } = call;
    return ok({
      data: {
        posterUrl: `/pictures/tourPoster/lake-free.svg?text=${encodeURIComponent(`会员免费游|等级越高，走得越远|0|${member.nickName}`)}`,
        wxUrl: {
          imgUrl: '/pictures/freeTravel/header.svg',
          title: '会员免费游，等级越高走得越远',
          directUrl: `${origin}/web/register`,
          pages: '/page/tour/pages/freeTravel/freeTravel',
        },
      },
    });
  });
}
