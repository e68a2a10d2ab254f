import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { CheckMark } from '../../components/forms/CheckMark';
import { SearchField } from '../../components/forms/SearchField';
import { pictures } from '../../components/kit/pictures';
import { color, room, type } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { DividedTabBar } from '../../components/tabs/tabBars';
import { defineScreen } from '../../core/screen/defineScreen';
import { useModel } from '../../core/screen/useModel';
import { TeammateRow } from './TeammateRow';
import { TeamModel } from './TeamModel';

const relations = [{ name: '全部' }, { name: '直推用户' }, { name: '间推用户' }];

/** The member's team: to find somebody, and to write to one or to several. */
export const TeamListScreen = defineScreen({ view: TeamList });

function TeamList() {
  const [relation, setRelation] = useState(0);
  return (
    <Page title="团队列表">
      <View style={styles.tabs}>
        <DividedTabBar tabNames={relations} activeTab={relation} goToPage={setRelation} />
      </View>
      <Team key={relation} relation={relation} />
    </Page>
  );
}

const Team = observer(function Team({ relation }: { relation: number }) {
  const model = useModel((context) => new TeamModel(context, relation));
  const { pager, keyword, picked, picksAll, hasPicks } = model;
  return (
    <>
      <View style={styles.search}>
        <SearchField>
          <AppInput
            value={keyword}
            placeholder="按照手机号进行模糊搜索"
            maxLength={11}
            keyboardType="numbers-and-punctuation"
            returnKeyType="search"
            style={styles.input}
            onChangeText={model.type}
            onSubmitEditing={model.search}
          />
        </SearchField>
        <PrimaryButton small kind="second" title="搜索" style={styles.go} onPress={model.search} />
      </View>
      <PagedList
        pager={pager}
        onRefresh={model.refresh}
        contentContainerStyle={styles.list}
        renderRow={(teammate) => <TeammateRow teammate={teammate} model={model} />}
        empty={
          <NoDataView
            image={pictures.messEmpty}
            buttonStyle={model.isSearch ? { title: '查看全部', onPress: model.showAll } : undefined}
          />
        }
      />
      <PageFoot>
        <Touch accessibilityRole="checkbox" aria-checked={picksAll} style={styles.all} onPress={model.pickAll}>
          <CheckMark checked={picksAll} />
          <AppText size="body">全选</AppText>
        </Touch>
        {hasPicks ? (
          <PrimaryButton
            title={picked.length > 0 ? `群发 (${picked.length})` : '群发'}
            style={styles.write}
            onPress={model.writeToPicked}
          />
        ) : null}
      </PageFoot>
    </>
  );
});

const styles = StyleSheet.create({
  tabs: { backgroundColor: color.card },
  search: { padding: room.m, flexDirection: 'row', alignItems: 'center', gap: room.m, backgroundColor: color.card },
  input: { flex: 1, height: 36, fontSize: type.body.fontSize },
  go: { minWidth: 64 },
  list: { padding: room.m, rowGap: room.s },
  all: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: room.s },
  write: { minWidth: 140 },
});
