/*
 * Keeps an address book for each member in the state and finds, saves and deletes entries in it.
 * All access by member goes through `addressBook`, which hands out the stored array itself, so
 * changes to that array are changes to the book. Ids are compared as text and only within the
 * member's own book, so the id of somebody else's address counts as unknown.
 */
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';

/** A delivery address as the address book sends it. */
export interface Address {
  proviceName: string;
  proviceId: number;
  cityName: string;
  cityId: number;
  zoneName: string;
  zoneId: number;
  townName: string;
  townId: number;
  address: string;
  receiverName: string;
  mobile: string;
  addressId: number;
  isDefault: 0 | 1;
}

/**
 * The seeded books hold copies, so an edit there leaves this constant as it is.
 */
export const homeAddress: Address = {
  proviceName: '浙江省',
  proviceId: 330000,
  cityName: '杭州市',
  cityId: 330100,
  zoneName: '西湖区',
  zoneId: 330106,
  townName: '',
  townId: 0,
  address: '文三路 90 号东部软件园 5 幢 302',
  receiverName: '林小满',
  mobile: '13800000001',
  addressId: 501,
  isDefault: 1,
};

const parents: Address = {
  ...homeAddress,
  proviceName: '新疆维吾尔自治区',
  proviceId: 650000,
  cityName: '乌鲁木齐市',
  cityId: 650100,
  zoneName: '天山区',
  zoneId: 650102,
  address: '解放北路 18 号',
  receiverName: '林建国',
  mobile: '13900000088',
  addressId: 502,
  isDefault: 0,
};

/** By member. The second demo member has an address, the third has none yet. */
const books = slice(
  () =>
    new Map<number, Address[]>([
      [10_001, [{ ...homeAddress }, { ...parents }]],
      [10_002, [{ ...homeAddress, receiverName: '周远', mobile: '13800000002', addressId: 503 }]],
    ]),
);

export function addressBook(state: State, memberId: number): Address[] {
  const all = state.get(books);
  const own = all.get(memberId) ?? [];
  // Stores the new empty array as well; otherwise the first address pushed by `saveAddress` would
  // be lost.
  all.set(memberId, own);
  return own;
}

export function defaultAddress(state: State, memberId: number): Address | undefined {
  const book = addressBook(state, memberId);
  // Deleting the default promotes no other address, so the first one in the book steps in. Only an
  // empty book gives undefined.
  return book.find((address) => address.isDefault) ?? book[0];
}

/** Stores a new address, or changes the one that has the id. One address at most is the default. */
export function saveAddress(state: State, memberId: number, fields: Omit<Address, 'addressId'>, id: string): number {
  const book = addressBook(state, memberId);
  const known = book.find((address) => String(address.addressId) === id);
  if (id && !known) throw new Refusal('地址不存在');
  // Comes after the refusal, so an unknown id clears nothing. An edited address loses its flag
  // here too and gets it back from `fields` below.
  if (fields.isDefault) for (const address of book) address.isDefault = 0;
  if (known) return Object.assign(known, fields).addressId;
  const everyId = [...state.get(books).values()].flat().map((address) => address.addressId);
  // Ids are unique across members: after the seeds 501, 502 and 503 comes 504. The 500 makes 501
  // the first id when all books are empty.
  const addressId = Math.max(500, ...everyId) + 1;
  book.push({ ...fields, addressId });
  return addressId;
}

export function deleteAddress(state: State, memberId: number, id: string): void {
  const book = addressBook(state, memberId);
  const index = book.findIndex((address) => String(address.addressId) === id);
  // An index of -1 would make `splice` remove the last address.
  if (index < 0) throw new Refusal('地址不存在');
  book.splice(index, 1);
}
