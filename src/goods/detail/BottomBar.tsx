/*
 * Draws the foot of the goods page with the way home, the cart and the pair of share and buy
 * buttons. shareLabel and buyLabel decide what the pair says, from the goods and from what the
 * model knows of the shopper, and the taps go back to the model.
 */
import { observer } from 'mobx-react-lite';

import { FootSpot, PageFoot } from '../../components/bars/PageFoot';
import { ButtonPair, half, PrimaryButton } from '../../components/base/PrimaryButton';
import { HomeSpot } from '../shared/detailFrame/HomeSpot';
import type { GoodsDetail } from '../shared/goodsRecord';
import { buyLabel, shareLabel } from './buyLabel';
import type { GoodsDetailModel } from './GoodsDetailModel';

type Props = { model: GoodsDetailModel; goods: GoodsDetail };

export const BottomBar = observer(function BottomBar({ model, goods }: Props) {
  // The goods brings isSend and shareMoney. It is spread first, so the model's two values win over
  // fields of the same name.
  const shopper = { ...goods, isMember: model.isMember, comeFromFree: model.comeFromFree };
  const buy = buyLabel(shopper);
  const share = shareLabel(shopper);
  // A flash sale has no cart here, just as openSheet then turns showShoppingCar off. Where
  // share.page.isInstalled is false, the buy button stands alone in the pair.
  return (
    <PageFoot>
      <HomeSpot />
      {model.goodsIsFlash ? null : (
        <FootSpot icon="shopping-cart" title="购物车" badge={goods.cartTotal} onPress={model.openCart} />
      )}
      <ButtonPair>
        {model.share.page.isInstalled ? (
          <PrimaryButton
            title={share.text}
            note={share.amount}
            kind="cart"
            style={half}
            onPress={() => void model.share.page.open()}
          />
        ) : null}
        <PrimaryButton title={buy.text} note={buy.amount} disabled={buy.isOff} style={half} onPress={model.buy} />
      </ButtonPair>
    </PageFoot>
  );
});
