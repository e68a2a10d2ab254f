import { asFlag, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** A member's commission as the shop host keeps it; figures stay as they were sent. */
export function readSummary({ data }: Json) {
  const { member, announcement, memberBonus, tip } = asRecord(data);
  const { litpic, nickName, isIdentifyCheck } = asRecord(member);
  const { ableMoney, standMoney, bonus, draw } = asRecord(memberBonus);
  return {
    avatar: asText(litpic),
    name: asText(nickName) || '用户昵称六个字',
    isVerified: asFlag(isIdentifyCheck),
    notice: asText(announcement) || '提现之前请先进行实名认证并添加账户信息',
    able: asText(ableMoney),
    waiting: asText(standMoney),
    earned: asText(bonus),
    drawn: asText(draw),
    tip: asText(tip) || '说明：待入账佣金将在确认收货后7天到账',
  };
}

const amounts = { 1: 'text', 2: 'danger', 3: 'warning' } as const;

/** Income and withdrawals come in one shape, each with fields of its own. */
export function readEntries({ data }: Json, isDrawn: boolean) {
  return asRecords(data).map((row) => ({
    isDrawn,
    avatar: asText(row.litpic),
    name: asText(row.nickname),
    kind: asText(row.typeName) || '---',
    state: asText(row.statusName) || '---',
    amount: asText(row.amount) || '0',
    credited: asText(row.accounting),
    time: asText(row.createTime) || '--:--:--',
    /** Of a withdrawal: without a known state its amount is not shown. */
    tone: amounts[Number(row.status) as keyof typeof amounts],
  }));
}

export type BonusEntry = ReturnType<typeof readEntries>[number];
