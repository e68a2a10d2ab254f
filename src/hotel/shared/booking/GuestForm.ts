import { makeModel } from '../../../core/util/makeModel';
import { isPhoneAvailable } from '../../../core/util/validation';

const halfHours = Array.from({ length: 14 }, (_, index) => 17.5 + index / 2);

/** Until when a hotel may be asked to keep a room, from 17:30 to midnight. */
export const arriveTimes = halfHours.map((hour) => `${Math.floor(hour)}:${hour % 1 ? '30' : '00'}`);

/** Who comes, in how many rooms, and when at the latest. What was not typed is taken from the member. */
export class GuestForm {
  roomCount = 1;
  /** Guests of all rooms but the first. */
  linkManList: readonly string[] = [];
  arriveTime = arriveTimes[0]!;
  member = { name: '', mobile: '' };
  /** Undefined until something was typed, even if it was deleted again. */
  private typedName: string | undefined = undefined;
  private typedPhone: string | undefined = undefined;

  constructor() {
    makeModel(this);
  }

  get linkName(): string {
    return this.typedName ?? this.member.name;
  }

  get phone(): string {
    return this.typedPhone ?? this.member.mobile;
  }

  /** As they were typed, in the order of the rooms. */
  get linkmans(): string {
    return [this.linkName, ...this.linkManList].join(',');
  }

  /** Why the form cannot be sent yet. */
  get fault(): string | undefined {
    if ([this.linkName, ...this.linkManList].some((name) => !name.trim())) return '请输入联系人!';
    return isPhoneAvailable(this.phone) ? undefined : '请输入正确格式的手机号!';
  }

  /** Another number of rooms begins with new guests. */
  setRooms(count: number): void {
    this.roomCount = count;
    this.linkManList = Array.from({ length: count - 1 }, () => '');
  }

  setTime(time: string): void {
    this.arriveTime = time;
  }

  changeName(name: string, index = 0): void {
    if (index === 0) this.typedName = name;
    else this.linkManList = this.linkManList.map((old, place) => (place === index - 1 ? name : old));
  }

  changePhone(phone: string): void {
    this.typedPhone = phone;
  }
}
