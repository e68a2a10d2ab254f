import { NewBaseUrl } from '../../core/api/hosts';
import { LineDetailsTravelCollect } from '../../core/api/tourPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord } from '../../core/session/memberRecord';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecord, type Id, type Json } from '../../core/util/read';
import { checkEmail, isPhoneAvailable } from '../../core/util/validation';
import { readPoints, type BoardingPoint } from '../shared/boardingPoint';
import type { Tourist } from '../shared/tourist';
import { noDeparture, type LinkMan, type Trip } from '../shared/trip';

type Params = Trip & { duration: number; departInfo: Json; productId: Id };

/** The first coupon that the member has for a tour goes along with the order. */
const readCoupon = ({ data }: Json) => {
  const { id, mcid, typeid } = asRecord(Array.isArray(data) ? data[0] : undefined);
  return { couponId: asId(id) || 0, mcid: asId(mcid) || 0, typeid: asId(typeid) || 0 };
};

/** Who goes, whom to call, and where the bus picks them up. */
export class TripFormModel {
  adults: readonly Tourist[] = [];
  children: readonly Tourist[] = [];
  isShowAll = false;
  chosenPoint: BoardingPoint | undefined = undefined;
  private typed: Partial<LinkMan> = {};
  readonly points: readonly BoardingPoint[];
  readonly coupon: Loader<ReturnType<typeof readCoupon>>;
  private readonly member;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: Params,
  ) {
    makeModel(this);
    this.points = readPoints(params.departInfo);
    this.member = memberRecord(needs);
    this.coupon = new Loader(needs, {
      ask: (api) => api.post(NewBaseUrl + LineDetailsTravelCollect, { product_id: params.productId }),
      read: readCoupon,
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.coupon.load();
    void this.member.load();
  }

  /** What was not typed is taken from the member. */
  get linkMan(): LinkMan {
    const { name = '', mobile = '' } = this.member.value?.contact ?? {};
    return { name, phone: mobile, email: '', ...this.typed };
  }

  get shownPoints(): readonly BoardingPoint[] {
    return this.isShowAll ? this.points : this.points.slice(0, 1);
  }

  type(field: keyof LinkMan, text: string): void {
    this.typed = { ...this.typed, [field]: text };
  }

  choosePoint(point: BoardingPoint): void {
    this.chosenPoint = this.chosenPoint === point ? undefined : point;
  }

  toggleAll(): void {
    this.isShowAll = !this.isShowAll;
  }

  chooseTravellers(): void {
    const { adultCount, childrenCount } = this.params;
    this.needs.navigator.push('choiceOutMen', { adultCount, childrenCount, setOutMan: this.setOutMan });
  }

  setOutMan(adults: readonly Tourist[], children: readonly Tourist[]): void {
    this.adults = adults;
    this.children = children;
  }

  next(): void {
    const { HUD, navigator } = this.needs;
    const { adults, children, linkMan, chosenPoint, params } = this;
    if (this.fault) return HUD.showOnTop(this.fault);
    const { duration, departInfo: _points, productId: _product, ...trip } = params;
    navigator.push('confirmTravelOrder', {
      ...trip,
      dayNum: duration,
      adultOutManArray: adults,
      childrenOutManArray: children,
      linkMan,
      item: chosenPoint ?? {},
      ...(this.coupon.value ?? readCoupon({})),
    });
  }

  private get fault(): string | undefined {
    const { adults, children, params } = this;
    const { name, phone, email } = this.linkMan;
    if (!params.outDate) return noDeparture;
    if (adults.length !== params.adultCount || children.length !== params.childrenCount) return '请选择出行人';
    if (!name) return '请输入联系人姓名';
    if (!isPhoneAvailable(phone)) return '请输入正确格式的手机号';
    return email && !checkEmail(email) ? '请输入正确格式的邮箱' : undefined;
  }
}
