import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Chips } from '../../components/forms/Chips';
import { color, room } from '../../components/kit/theme';
import { NavigateButton } from '../../components/map/NavigateButton';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId, type Id } from '../../core/util/read';
import type { GasStationDetail } from './stationDetail';
import { StationModel } from './StationModel';

export const StationScreen = defineScreen({
  params: { id: asId, itemId: asId, oilNameId: asId, oilNumberName: param.text() },
  model: (context, params) => new StationModel(context, params),
  view: ({ model }) => (
    <LoadFrame loader={model.station} title="油站详情">
      {(station) => (
        <>
          <Scroll style={styles.page}>
            <Head station={station} price={model.grade?.priceYfq} />
            <Choices model={model} kinds={station.kinds} />
          </Scroll>
          <PageFoot>
            <PrimaryButton title="确定" onPress={model.confirm} />
          </PageFoot>
        </>
      )}
    </LoadFrame>
  ),
});

function Head({ station, price }: { station: GasStationDetail; price: string | undefined }) {
  const { name, logoSmall, address, lat, lng } = station;
  return (
    <Card flush>
      <View style={styles.head}>
        <Picture source={logoSmall} style={styles.logo} />
        <View style={styles.whole}>
          <AppText size="title" numberOfLines={2}>
            {name}
          </AppText>
          <View style={styles.price}>
            <AppText size="note" tone="soft">
              优惠价
            </AppText>
            <Price size="l" amount={price} />
          </View>
        </View>
      </View>
      <View style={styles.place}>
        <Icon name="map-pin" tone="accent" />
        <AppText size="note" tone="soft" style={styles.whole}>
          {address}
        </AppText>
        <NavigateButton place={{ name, lat, lon: lng }} />
      </View>
    </Card>
  );
}

const Choices = observer(function Choices({ model, kinds }: { model: StationModel; kinds: GasStationDetail['kinds'] }) {
  const { kind, grade, gun } = model;
  return (
    <Card style={styles.choices}>
      <Choice title="选择商品" options={kinds} chosen={kind} onPick={model.chooseKind} />
      <Choice title="选择油号" options={kind?.grades} chosen={grade} onPick={model.chooseGrade} />
      <Choice title="选择枪号" options={grade?.tool} chosen={gun} onPick={model.chooseGun} />
    </Card>
  );
});

type ChoiceProps<Option> = { title: string; options?: readonly Option[]; chosen?: Option; onPick: (option: Option) => void };

function Choice<Option extends { id: Id; name: string }>({ title, options = [], chosen, onPick }: ChoiceProps<Option>) {
  if (options.length === 0) return null;
  return (
    <View style={styles.choice}>
      <AppText size="body" bold>
        {title}
      </AppText>
      <Chips
        columns={4}
        options={options.map(({ id, name }) => ({ value: id, name }))}
        isChosen={(id) => id === chosen?.id}
        onPress={(id) => {
          const option = options.find((one) => one.id === id);
          if (option) onPick(option);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  whole: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: room.m, padding: room.l },
  logo: { width: 56, height: 56, borderRadius: 28 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: room.xs },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
    marginLeft: room.l,
    paddingRight: room.l,
    paddingVertical: room.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  choices: { gap: room.xl },
  choice: { gap: room.m },
});
