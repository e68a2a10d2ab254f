import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { Stepper } from '../../components/forms/Stepper';
import { room } from '../../components/kit/theme';
import { noDeparture } from '../shared/trip';
import type { TripDateModel } from './TripDateModel';

type CountProps = {
  name: string;
  price: number | undefined;
  count: number;
  minimum: number;
  maximum: number;
  onReduce: () => void;
  onAdd: () => void;
};

const Count = ({ name, price, count, ...stepper }: CountProps) => (
  <View style={styles.row}>
    <AppText size="body">{name}</AppText>
    <Price size="s" amount={price} style={styles.price} />
    <Stepper name={name} value={count} {...stepper} />
  </View>
);

/** How many go, and what each pays. */
export const PartyRows = observer(function PartyRows({ model }: { model: TripDateModel }) {
  const { departure, adultCount, childrenCount, places } = model;
  return (
    <Card flush>
      <Rows>
        <Row title="出行时间" value={departure?.departDate ?? noDeparture} />
        <Count
          name="成人"
          price={departure?.adultPrice}
          count={adultCount}
          minimum={1}
          maximum={places}
          onReduce={model.reduceAdults}
          onAdd={model.addAdult}
        />
        {model.takesChildren ? (
          <Count
            name="儿童"
            price={departure?.childPrice}
            count={childrenCount}
            minimum={0}
            maximum={places - adultCount}
            onReduce={model.reduceChildren}
            onAdd={model.addChild}
          />
        ) : null}
        <Row title="预付单房差" value={`+￥${departure?.roomChargePrice ?? 0}`} />
      </Rows>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.s },
  price: { flex: 1 },
});
