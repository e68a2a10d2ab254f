/*
 * Lays out the membership page from top to bottom: rights, gift packs, price comparison and
 * slogan. MemberCentreModel loads all of it in one piece, and LoadFrame hands the content over
 * once it is there. Taps on rights and packs go back to the model, which chooses the target page.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { color, corner, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { GiftPackCard } from './GiftPackCard';
import { MemberCentreModel } from './MemberCentreModel';
import { PriceCard } from './PriceCard';
import { RightsCard } from './RightsCard';
import { SectionTitle } from './SectionTitle';
import { SloganCard } from './SloganCard';

export const MemberCentreScreen = defineScreen({
  params: { hideBack: param.flag() },
  // hideBack comes from the route and ends up in the bar below, where null puts nothing on the
  // left and undefined leaves the choice to NavBar.
  model: (context, { hideBack }) => new MemberCentreModel(context, hideBack),
  // A pack's key joins goods id and SKU, so two SKUs of one product stay apart. Price rows carry
  // their index in the key because names may repeat. The first row, index 0, gets no dividing
  // line. With no price rows the rounded box is left out, but its section title stays.
  view: ({ model }) => (
    <LoadFrame
      loader={model.content}
      bar={
        <NavBar
          title="会员权益"
          titleColor={color.gold}
          backgroundColor={color.member}
          lineColor={color.member}
          leftElment={model.hideBack ? null : undefined}
        />
      }
      backgroundColor={color.page}
    >
      {({ rights, packs, prices, slogan, header, card }) => (
        <>
          <Scroll contentContainerStyle={styles.page}>
            <RightsCard header={header} card={card} rights={rights} onPress={model.openRight} />
            <SectionTitle title="会员尊享礼包" subtitle="购买礼包即可成为Dovi会员" />
            {packs.map((pack) => (
              <GiftPackCard key={`${pack.goodId} ${pack.productSkuId}`} pack={pack} onPress={() => model.openPack(pack)} />
            ))}
            <SectionTitle title="Dovi会员享受超低会员价格" subtitle="帮助亿万家庭购买到便宜又实在的产品" />
            {prices.length > 0 ? (
              <View style={styles.prices}>
                {prices.map((row, index) => (
                  <PriceCard key={`${index} ${row.name}`} row={row} divided={index > 0} />
                ))}
              </View>
            ) : null}
            <SectionTitle title="Quilo一个可赚钱的APP" subtitle="帮助创业伙伴轻松、安全的赚钱！" />
            <SloganCard lines={slogan} />
          </Scroll>
          <LoadingView isShow={model.claiming.busy} />
        </>
      )}
    </LoadFrame>
  ),
});

/**
 * The price rows share one rounded box, so the box and not the row carries the margin and the
 * background.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: room.xl },
  prices: { marginHorizontal: room.m, borderRadius: corner.card, backgroundColor: color.card, overflow: 'hidden' },
});
