import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { AddressCard } from '../../components/orders/AddressCard';
import { ItemRow } from '../../components/orders/ItemRow';
import { SettleFrame } from '../settle/SettleFrame';
import type { SettleModel } from '../settle/SettleModel';
import { useLeaveUnpaid } from '../shared/useLeaveUnpaid';

/** The settle page of every sale. The mall has summed it all up; only the address can be changed. */
export const SaleSettlePage = observer(function SaleSettlePage({ model }: { model: SettleModel }) {
  const leave = useLeaveUnpaid();
  const { receiverName, mobile, isDefault } = model.address;
  return (
    <SettleFrame
      model={model}
      onBackPress={leave}
      foot={() => (
        <PageFoot label="合计" amount={model.payPrice}>
          <PrimaryButton title="去支付" onPress={model.submit} />
        </PageFoot>
      )}
    >
      {({ goodsList, goodsTotal, freight, team = [] }) => (
        <>
          <AddressCard
            mobile={mobile}
            receiverName={receiverName}
            place={model.place}
            isDefault={isDefault === 1}
            emptyText="请添加收货地址"
            onPress={model.chooseAddress}
          />
          {team.length > 0 ? (
            <Card>
              <View style={styles.head}>
                <Icon name="gift" size={16} tone="accent" />
                <AppText size="body" bold>
                  拼单
                </AppText>
              </View>
              <View style={styles.team}>
                {team.map((picture, index) => (
                  <Avatar key={index} source={picture} size={40} />
                ))}
              </View>
            </Card>
          ) : null}
          {goodsList.map((goods, index) => (
            <Card key={index}>
              <ItemRow {...goods} number={`x${goods.number}`} />
            </Card>
          ))}
          <Card>
            <SumLine label="商品总额" value={`¥${goodsTotal}`} />
            <SumLine label="运费" value={`¥${freight}`} />
          </Card>
        </>
      )}
    </SettleFrame>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: room.s, marginBottom: room.m },
  team: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: room.m },
});
