import { HelpCenterApi, HelpDetail } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';

type Entry = [question: string, title: string, content: string];

const icons = ['crown', 'package', 'credit-card', 'coins'];

const categories: Record<string, Entry[]> = {
  会员卡: [
    ['会员卡有什么权益？', '会员价购物、订房和出游', '开通会员卡后，商城、酒店和旅游线路都按会员价结算，邀请好友还能获得佣金。'],
    ['如何开通会员卡？', '在“我的”页点击“开通会员卡”', '选择微信或支付宝付款，付款成功后权益立即生效。'],
    ['会员卡可以退吗？', '开通7天内未使用权益可退', '请联系您的专属管家，核实后原路退回。'],
  ],
  订单: [
    ['订单多久发货？', '一般24小时内发货', '秒杀和拼团商品在活动结束后72小时内发货，节假日顺延。'],
    ['怎样查看物流？', '发货后可在订单详情中查看', '物流信息由承运商提供，可能有数小时的延迟。'],
    ['可以修改收货地址吗？', '发货前可以', '请在发货前联系客服修改，发货后请与承运商联系。'],
  ],
  支付: [
    ['支持哪些支付方式？', '微信、支付宝和银行卡快捷支付', '支付页会列出本机可用的方式。'],
    ['付款后订单仍显示待支付？', '请稍候并刷新订单', '银行入账可能有几分钟延迟，请不要重复付款。'],
  ],
  佣金: [
    ['佣金什么时候到账？', '好友确认收货7天后', '到账后可以在“我的佣金”中提现到银行卡。'],
    ['提现有限额吗？', '可用佣金满100元即可提现', '每月可提现一次，预计3到5个工作日到账。'],
  ],
};

const entries = Object.entries(categories).flatMap(([category, rows]) => rows.map((row) => ({ category, row })));
const question = (index: number) => ({ id: index + 1, quesName: entries[index]!.row[0] });

export function helpEndpoints(op: Operator): void {
  op.onMember('GET', at.shop + HelpCenterApi, () =>
    ok({
      data: {
        askInfo: [0, 3, 6, 8].map(question),
        quesInfo: Object.keys(categories).map((name, index) => ({
          cateName: name,
          cateLogo: `/pictures/icon/${icons[index]}.svg`,
          askInfo: entries.flatMap((entry, i) => (entry.category === name ? [question(i)] : [])),
        })),
      },
    }),
  );

  op.onMember('GET', at.shop + HelpDetail + '/', (call) => {
    const entry = entries[Number(call.segments[0]) - 1];
    if (!entry) throw new Refusal('问题不存在');
    const [quesName, anwsTitle, quesContent] = entry.row;
    return ok({ data: { quesName, anwsTitle, quesContent } });
  });
}
