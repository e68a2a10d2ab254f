/*
 * Registers the routes by which a member adds bank cards and draws money, to a card or to WeChat.
 * Card handlers work on the caller's own cards, and both ways of drawing end in withdraw once
 * their checks have passed. Checks refuse by throwing, so their order decides what a refused call
 * has already changed. A withdrawal is settled separately, as paid or refused, through the control
 * route at the end.
 */
import { AuthRequestUrl, BindBankCard, ErrorImage, WithdrawCashUrl } from '../../src/core/api/mainPaths';
import {
  QuiloAddBank,
  QuiloBankList,
  QuiloGetBank,
  QuiloGetClick,
  QuiloGetMoney,
  Rate,
  userBankCardPage,
} from '../../src/core/api/shopPaths';
import { cents } from '../../src/core/util/money';
import { proveNumber } from '../account/logins';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { checkWithdrawal, settleWithdrawal, withdraw } from './account';
import { addCard, banks, cardsOf, cardText } from './bankCards';

/**
 * Sent to the member as text only; a change of wording here does not change what checkWithdrawal
 * enforces.
 */
const conditions = ['1.同一时间只有一条申请中的提现', '2.每月可提现一次(周期要求可调整)。', '3.每次提现全部可用佣金。'];

/** An SMS code that proves the member's own phone, or the one that they name. */
function proveCode(state: State, mobile: string, code: string): void {
  // A number without a stored code yields undefined, which equals no text, so it is refused like a
  // wrong code.
  if (!code || state.smsCodes.get(mobile) !== code) throw new Refusal('验证码错误，请重新输入');
  // A matching code works once. A wrong one throws before this line and leaves the stored code in
  // place, so a typing mistake can be corrected.
  state.smsCodes.delete(mobile);
}

export function withdrawEndpoints(op: Operator): void {
  // A plain ok means that checkWithdrawal threw nothing. The withdrawal to a card runs the same
  // check again, since the state may have changed in between.
  op.onMember('GET', at.shop + QuiloGetClick, ({ member }, state) => {
    checkWithdrawal(state, member);
    return ok();
  });

  op.onMember('GET', at.shop + userBankCardPage, ({ member }, state) => {
    const [card] = cardsOf(state, member.id);
    const data = { mobile: member.mobile, text: conditions };
    // Returned with its own code rather than thrown, so that the mobile and the conditions still
    // reach the member who has no card yet.
    if (!card) return { code: 100, msg: '请先添加银行卡', data };
    const { id, bank, number } = card;
    return ok({ data: { ...data, card: { id, bankLogo: bank.logo, bankName: bank.name, bankNum: cardText(number) } } });
  });

  op.onMember('GET', at.shop + Rate, () => ok({ data: { rate_user: 6, rate_all: 12 } }));

  op.onMember('POST', at.shop + QuiloGetMoney, (call, state) => {
    const { member } = call;
    // Searches the caller's own cards only, so the id of somebody else's card is refused just like
    // an unknown one.
    const card = cardsOf(state, member.id).find(({ id }) => id === call.number('cardId'));
    if (!card) throw new Refusal('请选择银行卡');
    checkWithdrawal(state, member);
    // Comes after the other checks because a match uses the code up: a wrong card or a failed
    // check leaves it valid for the next attempt.
    proveCode(state, member.mobile, call.text('vcode'));
    withdraw(state, member, `${card.bank.name}(${card.number.slice(-4)})`);
    return ok({ msg: '提现申请已提交' });
  });

  op.onMember('GET', at.shop + QuiloBankList, () => ok({ data: banks.map(({ id, name }) => ({ bankId: id, bankName: name })) }));

  // Here bankId holds the id of the member's card, which the withdrawal expects as cardId. In the
  // bank list above, the same name holds the id of a bank.
  op.onMember('GET', at.shop + QuiloGetBank, ({ member }, state) =>
    ok({
      data: cardsOf(state, member.id).map(({ id, bank, number }) => ({
        bankId: id,
        bankLogo: bank.logo,
        bankName: bank.name,
        bankCard: cardText(number),
      })),
    }),
  );

  op.onMember('POST', at.shop + QuiloAddBank, (call, state) => {
    addCard(state, call.member, {
      bankId: call.number('bankId'),
      number: call.text('bankCardCode'),
      holder: call.text('name'),
    });
    return ok({ msg: '添加成功' });
  });

  op.onMember('POST', at.main + BindBankCard, (call, state) => {
    // This route receives the bank's name, not its id. The name must match exactly and is then
    // turned into the id that addCard takes.
    const bank = banks.find(({ name }) => name === call.text('bankName'));
    if (!bank) throw new Refusal('暂不支持该银行，请检查开户行名称');
    const { mobile } = call.body;
    if (typeof mobile !== 'string') throw new Refusal('手机号格式不正确，请重新输入');
    // Has to stand before addCard, so that a throw here leaves the member's cards as they were.
    proveNumber(call, state, 'code');
    addCard(state, call.member, { bankId: bank.id, number: call.text('cardNo'), holder: call.text('name') });
    return ok();
  });

  op.on('GET', at.main + ErrorImage, () =>
    ok({ data: { image: '/pictures/banner/phone-2.svg?text=提现小贴士|实名信息须与微信一致&size=656x346' } }),
  );

  op.onMember('POST', at.main + WithdrawCashUrl, (call, state) => {
    const { member } = call;
    if (!member.identity.checked) throw new Refusal('请先完成实名认证');
    if (!member.wechatId) throw new Refusal('请先绑定微信', 900);
    // The amount must be the whole balance: with 88.50 available, a request for 50 is refused.
    // Both sides pass through cents, so that text and balance are compared in the same form.
    if (cents(call.text('amount')) !== cents(member.balance)) throw new Refusal('可提现金额已变动，请刷新后再试');
    withdraw(state, member, '微信零钱');
    const image = '/pictures/banner/phone-1.svg?text=到账有通知|请留意微信零钱&size=656x346';
    return ok({ data: { image, tips: ['提现申请已提交', '5个工作日内到账', '请留意微信零钱通知'] } });
  });

  op.onMember('GET', at.main + AuthRequestUrl, (call, state) => {
    const [wechatId = ''] = call.segments;
    const owner = state.members.all().find((member) => member.wechatId === wechatId);
    // An id that the caller already holds passes, so binding it again is harmless; a call without
    // an id is refused.
    if (!wechatId || (owner && owner !== call.member)) throw new Refusal('该微信已绑定其他账号');
    call.member.wechatId = wechatId;
    return ok();
  });

  /** What the staff would do: curl -d '{"mobile":"13800000001","outcome":"refused"}' localhost:8090/control/withdrawal */
  op.onPage('POST', '/control/withdrawal', (call, state) => {
    const member = state.members.byMobile(call.text('mobile'));
    if (!member) throw new Refusal('Name the mobile of a member.');
    // Any outcome text other than 'refused' settles the withdrawal as paid.
    settleWithdrawal(state, member, call.text('outcome') === 'refused' ? 'refused' : 'paid');
    return ok();
  });
}
