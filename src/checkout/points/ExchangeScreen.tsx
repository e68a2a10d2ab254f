import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { Stepper } from '../../components/forms/Stepper';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { ExchangeModel } from './ExchangeModel';
import { PointsAddress } from './PointsAddress';
import { coinName } from './pointsGoods';
import { PointsItem } from './PointsItem';

export const ExchangeScreen = defineScreen({
  params: {
    goodId: param.text(),
    inventory: param.number(),
    limt: param.number(),
    reduceCoin: param.callback<(coins: number) => void>(),
  },
  model: (context, params) => new ExchangeModel(context, params),
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.preview} title="确认订单">
        {(goods) => (
          <>
            <Scroll style={styles.page}>
              <PointsAddress address={model.address} onPress={model.chooseAddress} />
              {goods.price ? (
                <Card flush>
                  <PointsItem {...goods} />
                  <Rows>
                    <Row
                      title="数量"
                      value={<Stepper value={model.number} minimum={1} onAdd={model.add} onReduce={model.reduce} />}
                    />
                    <Row title="配送方式" value="快递 免邮" />
                  </Rows>
                </Card>
              ) : null}
            </Scroll>
            <PageFoot>
              <AppText size="body" style={styles.sum}>
                {`${coinName}：`}
                <AppText size="figure" tone="price">
                  {model.total}
                </AppText>
              </AppText>
              <PrimaryButton title="立即兑换" onPress={() => void model.exchange()} />
            </PageFoot>
          </>
        )}
      </LoadFrame>
      <LoadingView isShow={model.creating.busy} />
    </>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  sum: { flex: 1, paddingLeft: room.xs },
});
