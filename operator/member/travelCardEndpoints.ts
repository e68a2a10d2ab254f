import { CardListUrl, TravelCardInfo, TravelRights, TrvaelCardApplyUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { Document, ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { annualCards, claimTravelCard, partnerCardStatus, travelCardOf } from './travelCards';

export function travelCardEndpoints(op: Operator): void {
  op.onMember('GET', at.main + CardListUrl, ({ member }, state) => {
    const { give, number, pwd } = travelCardOf(state, member);
    const [annual] = annualCards;
    return ok({
      type: 1,
      give,
      bgImage: '',
      data: [
        { title: '合作旅行卡', number: '', pwd: '', intro: '订酒店、租车、机场接送全年 95 折，资料完善后由合作方寄出。' },
        { title: annual!.title, number, pwd, intro: annual!.intro },
      ],
    });
  });

  op.onMember('GET', at.main + TravelCardInfo, ({ member }, state) => ok(partnerCardStatus(state, member)));

  op.onMember('GET', at.main + TravelRights, (call, state) => {
    const card = annualCards.find(({ type }) => String(type) === call.segments[0]);
    if (!card) throw new Refusal('该年卡暂未开放');
    const { title, desc, subDesc, intro, end } = card;
    return ok({
      ...travelCardOf(state, call.member),
      data: {
        main: { title, desc, subDesc },
        intro,
        end,
        activ: [
          '1. 领取后等待合作方发放卡号和密码；',
          '2. 在合作方官网输入卡号和密码，填写本人身份证；',
          '3. 上传照片，立即激活。',
        ],
        rules: ['1. 每位会员只能领取一张年卡；', '2. 年卡只限本人使用；', '3. 法定节假日入园请提前一天预约。'],
        contact: [
          '官网：www.travelcard.example',
          '服务时间：每日 9:00-18:00',
          '邮箱：help@travelcard.example',
          '电话：400-000-0001',
        ],
        tel: '400-000-0001',
      },
    });
  });

  op.onMember('POST', at.main + TrvaelCardApplyUrl, (call, state) => {
    claimTravelCard(state, call.member, call.number('type'));
    return ok({ msg: '领取成功，请等待发放' });
  });

  op.onPage(
    'GET',
    at.web + 'travelCard',
    () =>
      new Document(
        '<!doctype html><html lang="zh-CN"><meta name="viewport" content="width=device-width"><title>使用说明</title><h1>旅行卡使用说明</h1><p>入园时出示卡号和本人身份证即可。</p></html>',
      ),
  );
}
