import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { pictures } from '../../components/kit/pictures';
import { width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { NativePayWay } from '../../components/pay/payNatively';
import { __ISSHOWZFB__ } from '../../core/env/device';
import type { BuyCardModel } from './BuyCardModel';

export const CardPayWays = observer(function CardPayWays({ model }: { model: BuyCardModel }) {
  const { overseas, payment } = model;
  const chosen = overseas ? undefined : payment.currentPayWay;
  return (
    <View accessibilityRole="radiogroup">
      <Way
        name="微信支付"
        icon={pictures.weChatPay}
        selected={chosen === NativePayWay.weChat}
        onPress={() => model.choose(NativePayWay.weChat)}
      />
      {__ISSHOWZFB__ ? (
        <Way
          name="支付宝"
          icon={pictures.aliPay}
          selected={chosen === NativePayWay.alipay}
          onPress={() => model.choose(NativePayWay.alipay)}
        />
      ) : null}
      <Way
        name="(境外支付)"
        icon={require('../../resource/imgs/checkout/overseasPay.png') as number}
        selected={overseas}
        onPress={model.chooseOverseas}
      />
    </View>
  );
});

function Way({ name, icon, selected, onPress }: { name: string; icon: number; selected: boolean; onPress: () => void }) {
  return (
    <Touch accessibilityRole="radio" accessibilityLabel={name} aria-checked={selected} style={styles.way} onPress={onPress}>
      <Picture source={selected ? chosenCard() : openCard()} style={fill} contentFit="fill" />
      <Picture source={icon} style={styles.icon} />
      <AppText style={styles.name}>{name}</AppText>
    </Touch>
  );
}

const chosenCard = () => require('../../resource/imgs/member/payWaySelected.png') as number;
const openCard = () => require('../../resource/imgs/member/payWayUnselected.png') as number;

const styles = StyleSheet.create({
  way: {
    width: width * 0.84,
    height: width * 0.159,
    marginTop: 12,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 18,
  },
  icon: { width: 28, height: 28 },
  name: { marginLeft: 12, fontSize: 16, color: color.text },
});
