import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../../components/bars/PageFoot';
import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';
import { ButtonPair, half, PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { Rows } from '../../../components/cards/Row';
import { room } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { PlaceRow } from '../../shared/detailFrame/DetailRow';
import { GoodsTitle } from '../../shared/detailFrame/GoodsTitle';
import { HelpRecordRow } from '../../shared/HelpRecordRow';
import { FreightRow } from '../FreightRow';
import { SalePage } from '../SalePage';
import { saleParams } from '../saleParams';
import { BargainGoodsModel } from './BargainGoodsModel';

export const BargainGoodsScreen = defineScreen({
  params: saleParams,
  model: (context, params) => new BargainGoodsModel(context, params),
  view: ({ model }) => (
    <SalePage
      model={model.sale}
      foot={({ price }) => (
        <PageFoot>
          <ButtonPair>
            <PrimaryButton kind="cart" title={`单独购买 ¥${price}`} style={half} onPress={model.buyAlone} />
            <PrimaryButton title="邀请好友帮我砍价" style={half} onPress={model.startBargain} />
          </ButtonPair>
        </PageFoot>
      )}
    >
      {({ goods, lowest, price, people, helps }) => (
        <>
          <GoodsTitle goods={goods}>
            <View style={styles.line}>
              <AppText size="note" tone="accentText" bold>
                最低砍至
              </AppText>
              <Price size="l" amount={lowest} was={price} wasName={goods.priceName} style={styles.price} />
              <AppText size="note" tone="hint">{`已有${people}参与`}</AppText>
            </View>
          </GoodsTitle>
          <Card flush>
            <Rows>
              <PlaceRow label="配送至" place={model.sale.sku.place} note={model.sale.sku.stockNote} />
              <FreightRow goods={goods} />
            </Rows>
          </Card>
          {helps.length > 0 ? (
            <Card flush title="砍价记录" more="查看更多" onMore={model.openHelps}>
              <Rows>
                {helps.map((help, index) => (
                  <HelpRecordRow key={index} help={help} />
                ))}
              </Rows>
            </Card>
          ) : null}
        </>
      )}
    </SalePage>
  ),
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: room.xs },
  price: { flexGrow: 1, flexShrink: 1 },
});
