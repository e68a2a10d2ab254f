/*
 * Serves the web pages behind shared links: the invitation, a hotel or an article of the mall, and
 * a tour. Small lookups bring the different items into one shape, or undefined if the id is
 * unknown, and pageOf turns either into a page. The sender is found by the invitation code in the
 * link, which decides the slogan and the advice at the end.
 */
import { findHotel } from '../hotel/catalogue';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { escapeHtml } from '../kernel/html';
import { sitePage, type Chapter } from '../kernel/sitePage';
import type { State } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import { firstSku } from '../mall/rows';
import type { Operator } from '../operator';
import type { Member } from '../people/member';
import { cover } from '../travel/records';
import { tours } from '../travel/Tours';

/**
 * Name and about are raw text that pageOf escapes; the price is already formatted with its sign.
 */
type Shared = { name: string; about: string; price: string; picture: string };

/**
 * The price and picture are those of the first variant. It is an exact price, while hotels and
 * tours add 起, "from".
 */
function sharedGoods(state: State, id: number): Shared | undefined {
  const goods = state.get(catalogue).find(id);
  if (!goods) return undefined;
  const { price, picture } = firstSku(goods);
  return { name: goods.name, about: goods.supplier, price: `¥${price}`, picture };
}

function sharedHotel(id: number): Shared | undefined {
  const hotel = findHotel(id);
  return hotel && { name: hotel.name, about: hotel.address, price: `¥${hotel.price}起`, picture: hotel.pictures[0]! };
}

function sharedTour(state: State, id: number): Shared | undefined {
  const tour = state.get(tours).find(id);
  return tour && { name: tour.trip.name, about: tour.trip.caption, price: `¥${tour.price}起`, picture: cover(tour) };
}

/**
 * Returns text ready for the page: the nickname is escaped here, so callers must not escape it
 * again.
 */
const sloganOf = (sender: Member | undefined) =>
  sender ? `${escapeHtml(sender.nickName)}邀您一起享会员价` : '购物、订酒店、去旅行，都省一点';

/** What friends see who open a shared link without the app. */
function pageOf(call: Call, { members }: State, shared: Shared | undefined) {
  // An unknown item still gets a page, with the app's name as its title and no price chapter, so
  // the slogan and the way to join remain.
  const { name, about, price, picture } = shared ?? { name: 'Quilo', about: '', price: '', picture: '' };
  const sender = members.byReCode(call.text('codeNumber'));
  return sitePage(
    [
      escapeHtml(name),
      sloganOf(sender),
      ...(shared ? [[`会员价 ${price}`, escapeHtml(about)] as Chapter] : []),
      ['怎样购买', `<a href="/web/download/">下载Quilo</a>，用手机号注册${sender ? `，填写邀请码 ${sender.reCode}` : ''}。`],
    ],
    picture,
  );
}

/** The mall's links name the hotels' page too, with a type of their own; those of its lists name no goods. */
const goodsType = 5;

export function sharedPages(op: Operator): void {
  /** Where an invitation leads. */
  op.onPage('GET', `${at.web}register`, (call, { members }) => {
    // If the code belongs to nobody, the page shows the general slogan and leaves out the chapter
    // with the code.
    const inviter = members.byReCode(call.text('reCode'));
    return sitePage([
      '成为会员',
      sloganOf(inviter),
      ...(inviter ? [['您的邀请码', inviter.reCode] as Chapter] : []),
      ['怎样加入', '下载Quilo，用手机号注册，填写邀请码，就有一位专属管家。'],
    ]);
  });
  op.onPage('GET', `${at.web}hotelShare.html`, (call, state) => {
    const id = call.number('id');
    // The same id can mean two things: type 5 with id 12 opens article 12 of the mall, another
    // type opens hotel 12.
    return pageOf(call, state, call.number('type') === goodsType ? sharedGoods(state, id) : sharedHotel(id));
  });
  op.onPage('GET', `${at.web}lineShare.html`, (call, state) => pageOf(call, state, sharedTour(state, call.number('id'))));
}
