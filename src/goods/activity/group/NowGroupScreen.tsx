/*
 * Shows the groups of one group buy that still look for people, each with the number it lacks, a
 * running countdown and a button that leads to its page. The model asks the mall for the list
 * through a Loader, readTeams turns the reply into teams, and the view draws them once LoadFrame
 * hands them over. A countdown that runs out loads the list anew, so the next reply decides which
 * groups are still shown.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { AppText } from '../../../components/base/AppText';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { PersonRow } from '../../../components/cards/PersonRow';
import { room } from '../../../components/kit/theme';
import { LoadFrame } from '../../../components/states/LoadFrame';
import { NoDataView } from '../../../components/states/NoDataView';
import { CountdownTimer } from '../../../components/time/CountdownTimer';
import { ShopBaseUrl } from '../../../core/api/hosts';
import { TeamGroupList } from '../../../core/api/shopPaths';
import { defineScreen } from '../../../core/screen/defineScreen';
import { Loader } from '../../../core/screen/Loader';
import { param } from '../../../core/screen/params';
import type { DeliveryAddress } from '../../../orders/shared/deliveryAddress';
import { readTeams } from './groupOffer';

/** The groups that one can still join. */
export const NowGroupScreen = defineScreen({
  params: { id: param.text(), address: param.record<DeliveryAddress>() },
  model: (context, { id, address }) => {
    const { appStore, navigator } = context;
    const teams = new Loader(context, {
      // A falsy appStore.id is sent as uid 0, so the list can also be asked for without a member's
      // id.
      ask: (api) => api.get(ShopBaseUrl + TeamGroupList, { id, uid: appStore.id || 0 }),
      // Here the list is the reply's data itself, whereas readGroupOffer finds the same records
      // under groupInfo; readTeams serves both.
      read: ({ data }) => readTeams(data),
      renews: true,
    });
    // The screen's own id names the group buy, while the id pushed to GroupDetails names the one
    // group that was tapped. The address goes along just as the opener gave it.
    return { teams, load: teams.load, join: (team: string) => navigator.push('GroupDetails', { id: team, address }) };
  },
  view: ({ model: { teams, load, join } }) => (
    <LoadFrame loader={teams} title="正在拼团">
      {(open) => (
        <Scroll contentContainerStyle={styles.content}>
          {open.length === 0 ? <NoDataView /> : null}
          {open.map(({ id, avatar, need, ending }) => (
            <Card key={id} flush>
              <PersonRow
                avatar={avatar}
                name={`还差${need}人成团`}
                end={<PrimaryButton small title="去拼单" onPress={() => join(id)} />}
                notes={[
                  <View key="left" style={styles.left}>
                    <AppText size="note" tone="soft">
                      剩余
                    </AppText>
                    <CountdownTimer deadline={ending} onEnd={() => void load()} />
                  </View>,
                ]}
              />
            </Card>
          ))}
        </Scroll>
      )}
    </LoadFrame>
  ),
});

/**
 * flexGrow lets the content fill the height of the scroll view even when the list is short or
 * empty.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: room.m },
  left: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
});
