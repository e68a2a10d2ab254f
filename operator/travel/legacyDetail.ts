/*
 * Builds a single record of a tour that holds its dates and prices, leading expert, pictures and a
 * text for each day. Departures are read from the shared tours slice, so the state must be passed
 * along with the tour; the rest is derived from the tour through the record and text helpers.
 * Nothing is stored, and each call builds the record anew.
 */
import type { State } from '../kernel/state';
import { expertOfLine, portrait } from './experts';
import { coinsFor, cover, departInfo, destination, legacyRow, picture, place } from './records';
import { plainText } from './text';
import { tours, type Tour } from './Tours';

/** A tour as the main host tells it. */
export function legacyDetail(tour: Tour, state: State) {
  // Dates are those of the first journey, six at most. A resting tour has no journey, so show_date
  // is empty and default becomes an empty object.
  const [journey] = tour.journeys;
  const dates = journey ? state.get(tours).departures(journey).slice(0, 6) : [];
  const expert = expertOfLine(tour);
  const departures = dates.map(({ id, day, adult }) => ({
    suit_id: id,
    sku_date: day.slice(5),
    year: day.slice(0, 4),
    sellprice: adult,
    discountprice: adult - coinsFor(tour),
  }));
  // Supplier, deduction and discount are copied from the row of the older lists, so list and
  // detail tell the same.
  const row = legacyRow(tour);
  return {
    line_id: tour.id,
    line_pic: [cover(tour, '750x562'), picture(place(tour).scene, 'old', '750x562')].map((url) => ({ url })),
    line_hight_title: tour.trip.caption,
    line_title: tour.trip.name,
    master: {
      name: expert.name,
      headerurl: portrait(expert),
      description: expert.about,
      content: expert.tags.join('、'),
    },
    leavecity: tour.departCity,
    aimcity: destination(tour),
    numtitle: `${tour.trip.days}天`,
    travel_highlights: `<p>${tour.trip.caption}，${tour.trip.tags.join('，')}。</p>`,
    supplier_name: row.supplier_name,
    traffic_info: departInfo(tour),
    line_text: [
      {
        title: '行程介绍',
        content: tour.trip.route.map((city, index) => {
          // One day is written for each town, in the order of the route. Only the first gets
          // newline_pic, as spreading false adds no field.
          const { sights, food } = place(tour, city);
          return {
            day_no: index + 1,
            day_title: `漫步${city}`,
            day_destination: sights.map(([name]) => name).join(' — '),
            day_detail: `<p>${sights.map(([, about]) => about).join('')}晚餐推荐${food}。</p>`,
            ...(index === 0 && { newline_pic: [picture(place(tour).scene, 'way', '750x420')] }),
            day_pics: [picture(place(tour, city).scene, `${index}d`, '640x280')],
          };
        }),
      },
      ...plainText(tour).slice(1),
    ],
    tag: tour.trip.tags,
    travel_date: { default: departures[0] ?? {}, show_date: departures },
    more: '',
    deduction: row.deduction,
    discount_info: row.discount_info,
    product_code: tour.code,
    mine_info: { topFive: [] },
  };
}
