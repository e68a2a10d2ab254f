/*
 * Lays out a running or finished bargain: the card with its price, the friends who helped, and
 * more offers below. `LoadFrame` hands over the bargain once `model.bargain` has it, and the parts
 * inside draw from that value or call back into the model. The offers have a loader of their own,
 * so they can arrive before or after the bargain.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { color, gradients, room } from '../../components/kit/theme';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { DeliveryAddress } from '../../orders/shared/deliveryAddress';
import { MoreOffers } from '../sale/MoreOffers';
import { BargainCard } from './BargainCard';
import { BargainProgressModel } from './BargainProgressModel';
import { HelpRow } from './HelpRow';

/**
 * `address` is not shown here; the model carries it on to the settle page.
 */
export const BargainProgressScreen = defineScreen({
  params: { id: param.text(), address: param.record<DeliveryAddress>() },
  model: (context, params) => new BargainProgressModel(context, params),
  // Pulling down loads the bargain and the offers again, and with `refreshing` fixed at false the
  // spinner does not stay for the length of the load. The `more` row sits in the same array as the
  // friends, so without helpers the whole card goes, link included. The second gradient adds `00`
  // as alpha to the page colour, fading the first one out downwards; this needs `color.page` to be
  // a six-digit hex value.
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.bargain} title="砍价">
        {(bargain) => (
          <Scroll flush refreshControl={<RefreshControl refreshing={false} onRefresh={model.load} />}>
            <LinearGradient colors={gradients.state} start={[0, 0]} end={[1, 0.2]} style={styles.ground} />
            <LinearGradient colors={[`${color.page}00`, color.page]} style={styles.ground} />
            <View style={styles.first}>
              <BargainCard model={model} bargain={bargain} />
            </View>
            {bargain.helps.length > 0 ? (
              <Card flush title="砍价榜">
                <Rows>
                  {[
                    ...bargain.helps.map((help, index) => <HelpRow key={index} help={help} />),
                    <Touch key="more" style={styles.more} onPress={model.openHelps}>
                      <AppText size="note" tone="soft">
                        查看更多
                      </AppText>
                      <Icon name="chevron-down" size={16} tone="mark" />
                    </Touch>,
                  ]}
                </Rows>
              </Card>
            ) : null}
            <MoreOffers
              title="砍价砍到手发软"
              offers={model.offers}
              onMore={model.openBargains}
              onPress={model.openOffer}
              empty={<NoDataView />}
            />
          </Scroll>
        )}
      </LoadFrame>
      <ShareSheets share={model.share} />
    </>
  ),
});

/**
 * Both `ground` layers lie at the same place outside the layout and come first in the scroll, so
 * the cards are painted over them.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 180 },
  first: { paddingTop: 36 },
  more: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: room.xs },
});
