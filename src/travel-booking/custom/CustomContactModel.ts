import { NativePayment } from '../../components/pay/NativePayment';
import { payWords } from '../../components/pay/payWords';
import { BaseUrl } from '../../core/api/hosts';
import { CustomerLineUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { tourPayKey } from '../shared/tourPayment';
import { companyTour, type TypedCount } from './CustomTripModel';

/** The first page, as the server takes it. */
export type CustomTrip = {
  type: number;
  leavecity: string;
  aimcity: string;
  starttime: string;
  endtime: string;
  adjusttime: number;
  adultnum: string;
  childnum: TypedCount;
  budget: string;
  adjustbudget: number;
};

type Contact = Record<'enterprise_name' | 'contacts' | 'mobile' | 'email' | 'remarks', string>;

/** Each of the operator's apps has its number. */
const applicationId = 30;

const words = payWords('支付结果待确认，请稍后查看定制游订单');

/** Second page: whom to call, and the fee for the plan. The wish goes out with the payment. */
export class CustomContactModel {
  contact: Contact = { enterprise_name: '', contacts: '', mobile: '', email: '', remarks: '' };
  isShowDialog = false;
  readonly payment: NativePayment;

  constructor(
    private readonly needs: ScreenContext,
    private readonly trip: CustomTrip,
  ) {
    makeModel(this);
    const { alerts, api, HUD, life, navigator } = needs;
    this.payment = new NativePayment(needs, {
      purchase: () => `plan ${trip.aimcity} ${trip.starttime}`,
      prepare: (_order, way) => api.post(BaseUrl + CustomerLineUrl, this.wish(tourPayKey(way)), { as: 'member' }),
      onRefused: HUD.showOnTop,
      onEnd: async ({ outcome }) => {
        void alerts.tell('', words[outcome]);
        if (outcome === 'paid' && (await life.pause(500))) navigator.popN(2);
      },
    });
  }

  get isForCompany(): boolean {
    return this.trip.type === companyTour;
  }

  get fault(): string | undefined {
    const { enterprise_name: company, contacts, mobile } = this.contact;
    if (this.isForCompany && !company) return '请输入公司名称!';
    if (!contacts) return '请输入联系人姓名!';
    return mobile ? undefined : '请输入正确的联系电话!';
  }

  type(field: keyof Contact, text: string): void {
    this.contact = { ...this.contact, [field]: text };
  }

  submit(): void {
    if (this.fault) this.needs.HUD.showOnTop(this.fault);
    else this.isShowDialog = true;
  }

  closeDialog(): void {
    this.isShowDialog = false;
  }

  async pay(): Promise<void> {
    this.isShowDialog = false;
    if (this.needs.requireLogin({ toast: false })) await this.payment.pay('');
  }

  /** In the server's order. */
  private wish(payType: string) {
    const { type, adjusttime, adjustbudget, ...trip } = this.trip;
    const { enterprise_name, remarks, ...person } = this.contact;
    const request = { ...trip, type, ...person, enterprise_name, remarks, adjusttime, adjustbudget };
    return { ...request, customer_number: 1, applicationId, payType };
  }
}
