import { AppText } from '../../components/base/AppText';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { callPhone, openExternal } from '../../platform/openUrl/openUrl';
import { TextCard } from '../shared/TextCard';
import { CardFace } from './CardFace';
import { PartnerClaimModel } from './PartnerClaimModel';
import { PartnerClaimPage } from './PartnerClaimPage';
import { annualCard, cardType, claimState } from './travelCards';

export const PartnerDetailScreen = defineScreen({
  params: { isCard: param.number() },
  model: (context, { isCard }) => new PartnerClaimModel(context, annualCard(context, cardType.parks), isCard),
  view: ({ model }) => (
    <PartnerClaimPage model={model}>
      {({ title, desc, subDesc, give, number, password, intro, activation, rules, contact, tel }) => (
        <>
          <CardFace
            look="annual"
            title={title}
            aside={
              <AppText size="note" tone="white">
                {give === claimState.open ? '一年有效期' : '刷卡入园免排队'}
              </AppText>
            }
            number={give === claimState.issued ? number : ''}
            password={password}
            text={`${desc}\n${subDesc}`}
          />
          <TextCard title="简介" lines={[intro]} />
          <TextCard title="如何激活年卡" lines={activation} />
          <TextCard title="规则" lines={rules} />
          <TextCard
            title="官网联系方式"
            lines={contact.slice(0, 4).map((text, index) => ({ text, onPress: reach(index, tel) }))}
          />
        </>
      )}
    </PartnerClaimPage>
  ),
});

/** The first line leads to the partner's site, the fourth to its phone. */
function reach(line: number, tel: string): (() => void) | undefined {
  if (line === 0) return () => void openExternal(settings.partnerCardSite);
  return line === 3 ? () => void callPhone(tel || settings.partnerCardHotline) : undefined;
}
