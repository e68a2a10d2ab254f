import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Card, SectionHead } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { MoneyBar, MoneyHeader } from '../../components/cards/MoneyHeader';
import { PersonRow } from '../../components/cards/PersonRow';
import { color, room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl, LunvikShopBaseUrl } from '../../core/api/hosts';
import { MyInviteChildList } from '../../core/api/mainPaths';
import { MyInviteList } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { Id } from '../../core/util/read';
import { Team } from './Team';

export const MyInvitationScreen = defineScreen({
  model: (context) => new Team(context, `${LunvikShopBaseUrl}${MyInviteList}?page=`),
  view: ({ model }) => (
    <TeamPage
      title="我的社群"
      team={model}
      figures={[
        ['全部人脉', model.head?.total],
        ['一度人脉', model.head?.direct],
        ['二度人脉', model.head?.indirect],
      ]}
      onPerson={model.openPeopleOf}
    />
  ),
});

export const MyIndirectScreen = defineScreen({
  params: { memberId: param.text() },
  model: (context, { memberId }) => new Team(context, `${BaseUrl}${MyInviteChildList}${pathSegment(memberId)}/`),
  view: ({ model }) => <TeamPage title="我的间推" team={model} figures={[['邀请人数', model.head && `${model.head.total}人`]]} />,
});

type Props = {
  title: string;
  team: Team;
  figures: readonly (readonly [string, string | undefined])[];
  onPerson?: (id: Id) => void;
};

const TeamPage = observer(function TeamPage({ title, team: { head, people }, figures, onPerson }: Props) {
  return (
    <Page bar={<MoneyBar title={title} />}>
      <CardList
        pager={people}
        header={
          <MoneyHeader short>
            <Card style={styles.head}>
              <View style={styles.avatar}>
                <Avatar source={head?.avatar} size={64} />
              </View>
              <AppText size="title" numberOfLines={1} style={styles.name}>
                {head?.name ?? '\u00a0'}
              </AppText>
              <Figures figures={figures} />
            </Card>
          </MoneyHeader>
        }
        head={
          <View style={styles.records}>
            <SectionHead title="人脉记录" />
          </View>
        }
        empty={<NoDataView text="暂无数据" />}
        renderRow={({ id, avatar, name, joined, note }) => (
          <PersonRow
            avatar={avatar}
            name={name}
            aside={joined}
            notes={[note]}
            onPress={onPerson && id !== '' ? () => onPerson(id) : undefined}
          />
        )}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  head: { paddingTop: 0, overflow: 'visible' },
  avatar: { alignSelf: 'center', marginTop: -32, padding: 3, borderRadius: 35, backgroundColor: color.card },
  name: { marginTop: room.xs, marginBottom: room.m, textAlign: 'center' },
  records: { paddingHorizontal: room.l, paddingTop: room.l },
});
