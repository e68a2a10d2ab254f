import type { Stay } from '../../../components/stay/stayDays';
import { PageShare } from '../../../components/share/PageShare';
import { ShareRecordKind } from '../../../components/share/shareCodes';
import { ShareService } from '../../../components/share/ShareService';
import { WX_APPID } from '../../../core/env/editions';
import { settings } from '../../../core/env/settings';
import type { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import type { MemberRecord } from '../../../core/session/memberRecord';
import type { Id } from '../../../core/util/read';
import type { HotelBase, RoomType } from './hotelDetail';

type Options = {
  hotelId: Id;
  /** In whose name it is shared, and with whose code. */
  member: Pick<Loader<MemberRecord>, 'value'>;
  /** Undefined while there is no room to share. */
  hotel: () => { name: string; cover: string; price: string; vipPrice: string } | undefined;
  /** The page of the mini-program, without its code and hotel. */
  page: string;
  /** What else the page is to know: "&sdate=2027-01-12". */
  more?: () => string;
  /** The kind of hotel, for the share page on the web. */
  type: number;
  /** What else the web page is to know. */
  inWebLink?: string;
  /** Stands on the picture that the server draws. */
  label?: string;
  title?: (nickName: string, hotelName: string) => string;
  desc?: (nickName: string) => string;
  poster?: () => Promise<string | undefined>;
  /** Adds the link for the circle of friends. */
  hasLink?: boolean;
};

const giftOf = (nickName: string) => `${nickName}送你一间特价房`;

/** What a page about a stay adds to its address. */
export const stayInLink = ({ from, to }: Stay): string => `&sdate=${from}&edate=${to}`;

/** What is shared of a hotel: one of its rooms, with both its prices. */
export const sharedRoom = (base?: HotelBase, room?: { price: string; vipPrice: string }) =>
  base && room && { name: base.name, cover: base.banner[0] ?? '', price: room.price, vipPrice: room.vipPrice };

export function firstRoom(hotel?: { base: HotelBase; rooms: readonly RoomType[] }) {
  const [room] = hotel?.rooms ?? [];
  return sharedRoom(hotel?.base, room && { price: room.lowRate, vipPrice: room.vipPrice });
}

/** How every hotel's page is shared. */
export function shareHotel(needs: ScreenContext, options: Options): PageShare {
  const { hotelId, member, hotel, page, more, type, label = '优惠券抵扣50', poster, hasLink, inWebLink = '' } = options;
  const { desc = giftOf, title = (nickName, name) => `[${giftOf(nickName)}]${name}` } = options;
  const service = new ShareService(needs);
  const sender = () => member.value ?? { nickName: '', reCode: '' };
  const webpageUrl = () =>
    `${settings.webRoot}hotelShare.html?type=${type}&id=${hotelId}&codeNumber=${sender().reCode}${inWebLink}`;
  return new PageShare(needs, {
    card: async () => {
      const { name = '', cover = '', price = '', vipPrice = '' } = hotel() ?? {};
      const thumbUrl = await service.getHotelShareImg({
        id: hotelId,
        prices: price,
        priced: vipPrice,
        preferential: label,
        cover,
      });
      const { nickName, reCode } = sender();
      return {
        webpageUrl: webpageUrl(),
        path: `${page}?reCode=${reCode}&hotelId=${hotelId}${more?.() ?? ''}`,
        title: title(nickName, name),
        desc: desc(nickName),
        thumbUrl,
        userName: WX_APPID,
      };
    },
    ...(hasLink && {
      link: () => ({
        webpageUrl: webpageUrl(),
        title: hotel()?.name ?? '',
        description: desc(sender().nickName),
        thumbImage: hotel()?.cover ?? '',
      }),
    }),
    poster,
    refusal: () => (hotel() ? undefined : '暂无可分享房型'),
    record: () => ({ kind: ShareRecordKind.hotel, itemId: hotelId, failures: true }),
    showsReward: true,
  });
}
