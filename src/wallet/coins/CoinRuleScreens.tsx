/*
 * Offers two pages of rules about coins, both laid out by the same component. One loads its title
 * and rules from the server; the other has fixed rules and a button for joining, which depends on
 * the member level passed to the screen.
 */
import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrl } from '../../core/api/hosts';
import { coinUseRuleUrl } from '../../core/api/mainPaths';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { asRecord, asText, asTexts } from '../../core/util/read';
import { RulesPage } from './RulesPage';

/** As the server words them. */
export const CoinUseRuleScreen = defineScreen({
  model: (context) =>
    new Loader(context, {
      ask: (api) => api.get(BaseUrl + coinUseRuleUrl),
      // The names title and rules must fit the props of RulesPage, because the view spreads this
      // object into it.
      read: ({ data }) => ({ title: asText(asRecord(data).title), rules: asTexts(asRecord(data).list) }),
    }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="Dovi币说明" backgroundColor={color.page}>
      {(sheet) => <RulesPage {...sheet} />}
    </LoadFrame>
  ),
});

/**
 * Built once when the module loads, so the exchange address in the last rule is the one the
 * settings held at that moment.
 */
const rules = [
  '1、Dovi币只限会员可用。',
  '2、购买精英卡内的600Dovi币，永久有效。',
  '3、自己消费返还支付金额的20%Dovi币，有效期30天。',
  '4、下级会员消费反上级10%Dovi币，有效期30天。',
  '5、Dovi币到期未使用，将自动失效。',
  '6、Dovi币主要可用在商城、线路消费抵扣或者兑换Pexo。',
  `7、Pexo可在每月25和26号进行兑换，网址:${settings.coinExchange}。`,
];

export const CoinRulesScreen = defineScreen({
  params: { vipLevel: param.number() },
  // A level of 0 counts as no member and leaves the button usable; 1 or more disables it.
  model: ({ navigator, requireLogin }, { vipLevel }) => ({
    isMember: vipLevel > 0,
    join: () => {
      // The purchase page is pushed only if requireLogin agrees; otherwise the tap goes no further
      // here.
      if (requireLogin({ toast: false })) navigator.push('buyCard', { cardType: 1, type: 1 }, 'bottom');
    },
  }),
  view: ({ model: { isMember, join } }) => (
    <Page title="Dovi币说明">
      <RulesPage title="Dovi币说明" rules={rules} />
      <PageFoot>
        <PrimaryButton title={isMember ? '您已经是会员啦' : '成为会员'} disabled={isMember} onPress={join} />
      </PageFoot>
    </Page>
  ),
});
