import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { ActionBar } from '../../components/bars/ActionBar';
import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { color, room } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { MessageButton } from '../../community/shared/MessageButton';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import { defineScreen } from '../../core/screen/defineScreen';
import { advertisement, Advertisements } from './Advertisements';
import { orderEntries, promotionEntries, serviceEntries } from './entries';
import { cardStyles, EntryCard } from './EntryCard';
import { FigureRow } from './FigureRow';
import { headerColor, MemberHeader } from './MemberHeader';
import { PersonalCenterModel } from './PersonalCenterModel';
import { RecommendedRow } from './RecommendedRow';

const allOrders = { title: '查看全部订单 ', id: 'ShopOrderListPage', params: { index: 0 } } as const;

export const PersonalCenterScreen = defineScreen({
  model: (context) => new PersonalCenterModel(context),
  view: ({ model }) => {
    const advertisements = IS_SHOW_WX_MINI ? (model.member?.advertisements ?? []) : [];
    return (
      <View style={styles.page}>
        <View style={styles.bar}>
          <ActionBar
            title="个人中心"
            titleColor={color.white}
            backgroundColor={headerColor}
            bottomLineHeight={0}
            leftElment={null}
            rightElement={<MessageButton tone="white" />}
          />
        </View>
        <List
          data={model.recommended}
          keyExtractor={(goods, index) => `${goods.id} ${index}`}
          renderItem={({ item }) => <RecommendedRow goods={item} onPress={() => model.openGoods(item)} />}
          refreshing={model.isFetching}
          onRefresh={() => void model.getData()}
          ListHeaderComponent={<Top model={model} />}
          ListFooterComponent={model.recommended.length > 0 ? <View style={styles.cardEnd} /> : null}
          contentContainerStyle={{ paddingBottom: advertisements.length > 0 ? advertisement.height + 2 * room.m : room.m }}
        />
        {advertisements.length > 0 ? <Advertisements advertisements={advertisements} onPress={model.follow} /> : null}
        <LoadingView isShow={model.isFetching && !model.member} />
      </View>
    );
  },
});

const Top = observer(function Top({ model }: { model: PersonalCenterModel }) {
  return (
    <>
      <MemberHeader model={model} />
      <FigureRow model={model} />
      <EntryCard title="商城订单" all={allOrders} entries={orderEntries} columns={4} model={model} />
      <EntryCard title="我的推广" entries={promotionEntries} model={model} />
      <EntryCard title="我的服务" entries={serviceEntries} model={model} />
      {model.recommended.length > 0 ? (
        <View style={[cardStyles.card, styles.recommended]}>
          <AppText style={cardStyles.title}>为您甄选</AppText>
        </View>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  bar: { backgroundColor: headerColor },
  recommended: { padding: room.l, paddingBottom: room.xs, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  cardEnd: {
    height: 8,
    marginHorizontal: room.m,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: color.card,
  },
});
