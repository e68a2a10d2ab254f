import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { ConfirmMenu, MenuPart } from '../../components/filters/ConfirmMenu';
import { FilterTabs } from '../../components/filters/FilterTabs';
import { MenuLayer } from '../../components/filters/MenuLayer';
import { Chips } from '../../components/forms/Chips';
import { color, corner, room, shadow } from '../../components/kit/theme';
import { Outdated } from '../../components/lists/Outdated';
import { PagedList } from '../../components/lists/PagedList';
import { MapSide } from '../../components/map/MapSide';
import { TurningSides } from '../../components/map/TurningSides';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { StationFacts, StationRow } from './StationRow';
import { StationsModel } from './StationsModel';

export const StationsScreen = defineScreen({
  params: { lng: param.number(), lat: param.number() },
  model: (context, position) => new StationsModel(context, position),
  view: ({ model }) => {
    const { filters, pager, isMap } = model;
    const { number, sort } = filters.chosen;
    return (
      <Page bar={<NavBar title="省钱加油站" rightElment={<BarWord quiet title="我的订单" onPress={model.openOrders} />} />}>
        <FilterTabs
          filters={filters}
          tabs={[
            { menu: 'number', title: number.name || '油号' },
            { menu: 'sort', title: sort.name || '排序' },
          ]}
        />
        <MenuLayer
          filters={filters}
          menus={{ number: () => <NumberMenu model={model} />, sort: () => <SortMenu model={model} /> }}
        >
          <TurningSides
            isTurned={isMap}
            front={
              <PagedList
                pager={pager}
                contentContainerStyle={styles.list}
                empty={<NoDataView text="尝试更改一下筛选条件" />}
                renderRow={(station) => <StationRow station={station} onPress={() => model.openStation(station)} />}
              />
            }
            back={
              <Outdated isOutdated={pager.isOutdated} style={styles.side}>
                <MapSide
                  rows={pager.rows}
                  placeOf={({ id, title, lat, lng, price }) => ({ key: String(id), name: title, lat, lon: lng, price })}
                  height={132}
                  renderCard={(station) => <StationFacts station={station} />}
                  onPress={model.openStation}
                />
              </Outdated>
            }
          />
          {pager.rows.length > 0 ? (
            <Touch style={[styles.turn, shadow.float]} onPress={model.turn}>
              <Icon name={isMap ? 'list' : 'map'} size={16} tone="accentText" />
              <AppText size="note" bold tone="accentText">
                {isMap ? '列表' : '地图'}
              </AppText>
            </Touch>
          ) : null}
        </MenuLayer>
        <Dialog visible={model.showsNotice} onClose={model.closeNotice}>
          <Question
            title="温馨提示"
            text="注册后30天内可以享受4次省钱加油，超过后则以原价结算。升级vip会员可永久享受省钱加油！"
            answers={[
              { title: '确定', quiet: true, onPress: model.closeNotice },
              { title: '去升级', onPress: model.upgrade },
            ]}
          />
        </Dialog>
      </Page>
    );
  },
});

const NumberMenu = observer(function NumberMenu({ model: { filters, fuelNumbers } }: { model: StationsModel }) {
  const isChosen = (id: string | number) => String(id) === String(filters.chosen.number.id);
  return (
    <ConfirmMenu>
      {fuelNumbers.map(({ name, list }) => (
        <MenuPart key={name} title={name}>
          <Chips
            columns={4}
            options={list.map((number) => ({ value: number.id, name: number.name }))}
            isChosen={isChosen}
            onPress={(id) => {
              const number = list.find((one) => one.id === id);
              if (number) filters.choose({ number, type: number.type });
            }}
          />
        </MenuPart>
      ))}
    </ConfirmMenu>
  );
});

const SortMenu = observer(function SortMenu({ model: { filters, sorts } }: { model: StationsModel }) {
  return (
    <ConfirmMenu>
      <MenuPart title="排序">
        <Chips
          columns={4}
          options={sorts.map(({ id, name }) => ({ value: id, name }))}
          isChosen={(id) => id === filters.chosen.sort.id}
          onPress={(id) => {
            const sort = sorts.find((one) => one.id === id);
            if (sort) filters.choose({ sort });
          }}
        />
      </MenuPart>
    </ConfirmMenu>
  );
});

const styles = StyleSheet.create({
  list: { paddingTop: room.m, paddingBottom: 56 },
  side: { flex: 1 },
  turn: {
    position: 'absolute',
    bottom: room.xl,
    alignSelf: 'center',
    height: 40,
    paddingHorizontal: room.l,
    borderRadius: corner.round,
    backgroundColor: color.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
});
