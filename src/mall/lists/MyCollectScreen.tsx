import { Scroll } from '../../components/base/Scroll';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { MallPage } from '../shared/MallPage';

export const MyCollectScreen = defineScreen({
  model: ({ navigator }: ScreenContext) => ({ navigator }),
  view: ({ model: { navigator } }) => (
    <MallPage title="我的收藏">
      <Scroll>
        <Card flush>
          <Rows>
            <Row icon="hotel" title="酒店" onPress={() => navigator.push('newHotelList')} />
            <Row icon="shopping-bag" title="商城" onPress={() => navigator.push('ShopCollectPage')} />
          </Rows>
        </Card>
      </Scroll>
    </MallPage>
  ),
});
