/*
 * Shows one of two pages, depending on the campaign's phase: a page to share once it is over, or
 * the member's progress with the list of winners while it runs. The phase has to be loaded before
 * either page is drawn, and each page then waits in a frame for its own loader. Both work on the
 * one model they are given.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card, SectionHead } from '../../components/cards/Card';
import { MoneyBar, MoneyHeader } from '../../components/cards/MoneyHeader';
import { PersonRow } from '../../components/cards/PersonRow';
import { color, room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { InviteGround } from '../shared/InviteGround';
import { InviteMemberModel } from './InviteMemberModel';

export const InviteMemberScreen = defineScreen({
  model: (context) => new InviteMemberModel(context),
  view: ({ model }) => {
    const { phase } = model;
    // This frame stands in for loading and failure of the phase. Its child draws nothing, because
    // a phase with a value is handled by the next line.
    if (!phase.value) return <LoadFrame loader={phase}>{() => null}</LoadFrame>;
    return phase.value.isOver ? <SharePage model={model} /> : <Progress model={model} />;
  },
});

/**
 * An observer of its own, since it reads loaders that the parent's render does not touch. The
 * title is undefined until the page's data has come, hence the optional access.
 */
const SharePage = observer(function SharePage({ model: { sharePage, invite } }: { model: InviteMemberModel }) {
  return (
    <LoadFrame loader={sharePage} title={sharePage.value?.title}>
      {({ picture }) => (
        <View style={styles.page}>
          <View style={styles.page}>
            <InviteGround source={picture} />
          </View>
          <PageFoot>
            <PrimaryButton title="去邀请" onPress={() => void invite.share.open()} />
          </PageFoot>
          <ShareSheets share={invite.share} />
        </View>
      )}
    </LoadFrame>
  );
});

/**
 * The frame waits for the progress only; the winners come through their own pager, so a slow list
 * does not hold back the claim card. The button stays pressable when there is nothing to claim,
 * and the model's checks decide what a tap does. Its busy state follows the claim's latch.
 */
const Progress = observer(function Progress({ model }: { model: InviteMemberModel }) {
  return (
    <LoadFrame loader={model.progress} bar={<MoneyBar title="邀请会员赚取特权" />} backgroundColor={color.page}>
      {({ invited, end, canClaim }) => (
        <CardList
          pager={model.winners}
          head={
            <View style={styles.head}>
              <SectionHead title="赢得奖励人员名单" />
            </View>
          }
          empty={<View />}
          header={
            <MoneyHeader label="邀请人数:" sign="" amount={`${invited}人`}>
              <Card style={styles.claim}>
                <AppText size="body" tone="soft" style={styles.wide}>{`截止时间:${end}`}</AppText>
                <PrimaryButton
                  small
                  kind={canClaim ? 'main' : 'quiet'}
                  title={canClaim ? '领取礼包' : '已领取'}
                  busy={model.claiming.busy}
                  onPress={() => void model.claim()}
                />
              </Card>
            </MoneyHeader>
          }
          renderRow={(winner) => <PersonRow avatar={winner.avatar} name={winner.name} aside={`邀请人数:${winner.invited}`} />}
        />
      )}
    </LoadFrame>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  wide: { flex: 1 },
  head: { paddingHorizontal: room.l, paddingTop: room.l },
  claim: { flexDirection: 'row', alignItems: 'center', gap: room.m },
});
