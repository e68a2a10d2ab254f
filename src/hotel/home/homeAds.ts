/*
 * Turns the server's reply into the banners, the optional card and the guide id of the hotel home
 * page.
 */
import { asId, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

export type HomeAds = {
  banners: string[];
  star: { picture: string; title: string; desc: string } | undefined;
  guideId: Id;
};

/** The second of the lower pictures leads to the high-class hotels. */
export function readHomeAds({ carouselUp, carouselPic, carouselText }: Json): HomeAds {
  // With fewer than two pictures this is undefined, and star is then undefined too.
  const second = asRecords(carouselPic)[1];
  return {
    banners: asRecords(carouselUp).map(({ url }) => asText(url)),
    star: second && { picture: asText(second.newUrl), title: asText(second.title), desc: asText(second.desc) },
    guideId: asId(asRecord(carouselText).id),
  };
}
