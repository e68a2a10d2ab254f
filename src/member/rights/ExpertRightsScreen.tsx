import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { width } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { paidCardRights } from './cardRights';
import { RightItems } from './RightItems';
import { applyForCard, Present, RightsFrame } from './RightsFrame';

const tabs = ['Mirel达人卡权益', 'Mirel达人服务说明'];

const material = [
  '1.身份证（正反面）、手持身份证照片共三张；',
  '2.达人名称3-5个，按照提供顺序依次申请占名，直到通过为止；',
  '3.个人带队照片3-5张；',
  '4.个人介绍：包含擅长线路类别、几年经验、擅长地区等（200字以内）',
];

/** The notes are the app's own, and wait for nobody. */
const atHand = { state: 'ready' as const, value: { elite: [], aman: [] }, refusal: '', load: async () => undefined };

class ExpertRightsModel {
  readonly rights: ReturnType<typeof paidCardRights>;
  currentIndex = 0;

  constructor(private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>) {
    makeModel(this);
    this.rights = paidCardRights(needs);
  }

  load(): void {
    void this.rights.load();
  }

  onTabPress(index: number): void {
    this.currentIndex = index;
  }

  openCreditCard(): void {
    applyForCard(this.needs);
  }
}

/** What the expert card gives, and what applicants send in. */
export const ExpertRightsScreen = defineScreen({
  model: (context) => new ExpertRightsModel(context),
  view: ({ model }) => {
    const { rights, currentIndex, onTabPress, openCreditCard } = model;
    const isNotes = currentIndex === 1;
    return (
      <RightsFrame loader={isNotes ? atHand : rights} tabs={{ labels: tabs, active: currentIndex, onPress: onTabPress }}>
        {({ aman }) =>
          isNotes ? (
            <Material />
          ) : (
            <>
              <RightItems rights={aman} onLink={openCreditCard} />
              <Present />
            </>
          )
        }
      </RightsFrame>
    );
  },
});

function Material() {
  return (
    <>
      <Picture source={require('../../resource/imgs/member/expertSteps.png') as number} style={styles.steps} />
      <Card title="提供素材说明">
        {material.map((line) => (
          <AppText key={line} size="body" tone="soft" style={styles.line}>
            {line}
          </AppText>
        ))}
        <AppText size="body" tone="soft">
          请将以上材料发送邮箱
          <AppText size="body" tone="accentText" selectable>
            {settings.expertMailbox}
          </AppText>
        </AppText>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  steps: {
    // Without a width, phones take the margin below off it.
    width: width - 2 * room.m,
    aspectRatio: 375 / 620,
    borderRadius: corner.card,
    overflow: 'hidden',
    marginHorizontal: room.m,
    marginBottom: room.m,
  },
  line: { marginBottom: room.s },
});
