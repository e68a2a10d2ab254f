import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../../components/bars/PageFoot';
import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Tag } from '../../../components/base/Tag';
import { Card } from '../../../components/cards/Card';
import { Rows } from '../../../components/cards/Row';
import { color, room } from '../../../components/kit/theme';
import { IS_SHOW_WX_MINI } from '../../../core/env/editions';
import { defineScreen } from '../../../core/screen/defineScreen';
import { DetailRow, PlaceRow } from '../../shared/detailFrame/DetailRow';
import { GoodsTitle } from '../../shared/detailFrame/GoodsTitle';
import { FreightRow } from '../FreightRow';
import { SalePage } from '../SalePage';
import { saleParams } from '../saleParams';
import { FreeGoodsModel } from './FreeGoodsModel';

export const FreeGoodsScreen = defineScreen({
  params: saleParams,
  model: (context, params) => new FreeGoodsModel(context, params),
  view: ({ model }) => (
    <SalePage
      model={model.sale}
      band={({ flashTime }) =>
        flashTime ? (
          <View style={styles.band}>
            <AppText size="note" tone="white">{`秒杀预告 ${flashTime}`}</AppText>
          </View>
        ) : null
      }
      foot={() => (
        <PageFoot>
          <PrimaryButton title="免费领取" onPress={model.claim} />
        </PageFoot>
      )}
    >
      {({ goods, time, rules: [title, ...rules], coupon }) => (
        <>
          <GoodsTitle goods={goods}>
            <View style={styles.line}>
              <Price size="l" amount={goods.goodVipPrice} was={goods.nowPrice} wasName={goods.priceName} style={styles.price} />
              {time ? (
                <Tag look="line">{time}</Tag>
              ) : !model.isMember && IS_SHOW_WX_MINI ? (
                <PrimaryButton small kind="second" title="开通会员省钱购" onPress={model.joinClub} />
              ) : null}
            </View>
          </GoodsTitle>
          {title ? (
            <Card>
              <AppText size="body" bold>
                {title}
              </AppText>
              {rules.map((rule) => (
                <AppText key={rule} size="note" tone="soft" style={styles.rule}>
                  {rule}
                </AppText>
              ))}
            </Card>
          ) : null}
          <Card flush>
            <Rows>
              {model.isLogin ? <DetailRow label="优惠券" value={coupon} /> : null}
              <PlaceRow label="配送至" place={model.sale.sku.place} note={model.sale.sku.stockNote} />
              <FreightRow goods={goods} />
            </Rows>
          </Card>
        </>
      )}
    </SalePage>
  ),
});

const styles = StyleSheet.create({
  band: { height: 30, paddingHorizontal: room.l, justifyContent: 'center', backgroundColor: color.overPicture },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: room.s },
  price: { flexGrow: 1, flexShrink: 1 },
  rule: { marginTop: room.xs },
});
