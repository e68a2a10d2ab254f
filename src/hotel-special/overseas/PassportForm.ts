import { makeModel } from '../../core/util/makeModel';
import { checkEnglish } from '../../core/util/texts';

export type PassportName = { surname: string; given: string };

export const areas = [
  { title: '中国大陆', prefix: '+86' },
  { title: '中国香港', prefix: '+852' },
  { title: '中国澳门', prefix: '+853' },
  { title: '中国台湾', prefix: '+886' },
] as const;

/** One guest a room, by the name in the passport. What was not typed is taken from the member. */
export class PassportForm {
  member = { surname: '', given: '', mobile: '' };
  email = '';
  /** Shown beside the phone, and no more. */
  area: (typeof areas)[number] = areas[0];
  private typed: readonly Partial<PassportName>[] = [{}];
  private typedPhone: string | undefined = undefined;

  constructor() {
    makeModel(this);
  }

  get guests(): PassportName[] {
    const { surname, given } = this.member;
    return this.typed.map((name, room) => ({ surname: '', given: '', ...(room === 0 && { surname, given }), ...name }));
  }

  get phone(): string {
    return this.typedPhone ?? this.member.mobile;
  }

  /** Why the form cannot be sent yet. */
  get fault(): string | undefined {
    if (this.guests.some(({ surname, given }) => !surname.trim() || !given.trim())) return '请填写联系人';
    return this.email.trim() ? undefined : '请填写电子邮件';
  }

  /** Another number of rooms begins with new guests. */
  setRooms(count: number): void {
    this.typed = Array.from({ length: count }, () => ({}));
  }

  /** Only Latin letters stay at the end. */
  changeName(room: number, part: keyof PassportName, text: string): void {
    this.typed = this.typed.map((name, index) => (index === room ? { ...name, [part]: checkEnglish(text) } : name));
  }

  changePhone(phone: string): void {
    this.typedPhone = phone;
  }

  changeEmail(email: string): void {
    this.email = email;
  }

  pickArea(area: (typeof areas)[number]): void {
    this.area = area;
  }
}
