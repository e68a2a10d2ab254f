import { asId, asText, type Id, type Json } from '../../core/util/read';

/** A tour in a list, whichever server it comes from. */
export type TourItem = {
  id: Id;
  picture: string;
  badge: string;
  name: string;
  from: string;
  to: string;
  supplier: string;
  price: string;
  /** What coins take off; empty when nothing. */
  offer: string;
  code: string;
};

/** A row of the tour host. */
export function readTour(row: Json): TourItem {
  return {
    id: asId(row.id),
    picture: asText(row.productPic),
    badge: asText(row.categorySecondName),
    name: [asText(row.productName), asText(row.productNameCaption)].filter(Boolean).join(';'),
    from: asText(row.departName),
    to: asText(row.destCityName) || asText(row.destProvinceName),
    supplier: asText(row.supplierName),
    price: asText(row.price),
    offer: asText(row.deductionMsg),
    code: asText(row.code),
  };
}

/** A row of the main host's lists. */
export function readMainTour(row: Json): TourItem {
  return {
    id: asId(row.id),
    picture: asText(row.linepic),
    badge: '',
    name: asText(row.linename),
    from: asText(row.lineleavecity),
    to: asText(row.lineaimcity),
    supplier: asText(row.supplier_name),
    price: asText(row.price),
    offer: asText(row.deduction),
    code: asText(row.product_code),
  };
}

/** Members' specials have other discounts as well. */
export function readSpecial(row: Json): TourItem {
  const tour = readMainTour(row);
  return { ...tour, offer: tour.offer || asText(row.discount_info) };
}
