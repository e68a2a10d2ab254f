import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../../components/bars/PageFoot';
import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';
import { ButtonPair, half, PrimaryButton } from '../../../components/base/PrimaryButton';
import { Tag, Tags } from '../../../components/base/Tag';
import { Card } from '../../../components/cards/Card';
import { Rows } from '../../../components/cards/Row';
import { room } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { DetailRow, PlaceRow } from '../../shared/detailFrame/DetailRow';
import { GoodsTitle } from '../../shared/detailFrame/GoodsTitle';
import { HomeSpot } from '../../shared/detailFrame/HomeSpot';
import { Recommendations } from '../../shared/detailFrame/Recommendations';
import { freightHint } from '../FreightRow';
import { SalePage } from '../SalePage';
import { saleParams } from '../saleParams';
import { GroupGoodsModel } from './GroupGoodsModel';
import { OpenTeams } from './OpenTeams';

export const GroupGoodsScreen = defineScreen({
  params: saleParams,
  model: (context, params) => new GroupGoodsModel(context, params),
  view: ({ model }) => (
    <SalePage
      model={model.sale}
      between={({ goods, teams }) => ({
        tab: '详情',
        content: (
          <>
            <OpenTeams teams={teams} onMore={model.openTeams} onJoin={model.joinTeam} onEnd={model.onTeamEnd} />
            <Recommendations goods={goods.recommend} />
          </>
        ),
      })}
      foot={({ goods, price }) => (
        <PageFoot>
          <HomeSpot />
          <ButtonPair>
            <PrimaryButton kind="cart" title="单独购买" note={`¥${goods.goodVipPrice}`} style={half} onPress={model.buyAlone} />
            <PrimaryButton title="发起拼单" note={`¥${price}`} style={half} onPress={model.startTeam} />
          </ButtonPair>
        </PageFoot>
      )}
    >
      {({ goods, price, people }) => (
        <>
          <GoodsTitle goods={goods}>
            <View style={styles.price}>
              <Price size="l" amount={price} was={goods.goodVipPrice} wasName="单买价" style={styles.amount} />
              <Tags>
                <Tag>{`${people}人拼`}</Tag>
              </Tags>
              <AppText size="note" tone="accentText" bold style={styles.kind}>
                拼团
              </AppText>
            </View>
          </GoodsTitle>
          <Card flush>
            <Rows>
              <PlaceRow label="配送至" place={model.sale.sku.place} note={model.sale.sku.stockNote} />
              <DetailRow label="运费" value={goods.goodFreight} hint={freightHint(goods)} />
            </Rows>
          </Card>
        </>
      )}
    </SalePage>
  ),
});

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  amount: { flexShrink: 1, flexWrap: 'wrap', rowGap: 0 },
  kind: { marginLeft: 'auto', flexShrink: 0 },
});
