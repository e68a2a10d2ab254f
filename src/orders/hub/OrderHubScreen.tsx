/*
 * Draws a fixed menu of order lists. The rows come from a constant table that pairs a caption and
 * an icon with a route id and optional parameters, and a press pushes that route. Nothing is
 * loaded and no state is kept, so a further list needs only a further entry.
 */
import { Page } from '../../components/bars/Page';
import { Scroll } from '../../components/base/Scroll';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import type { IconName } from '../../components/kit/iconPaths';
import type { Destination } from '../../core/navigation/routeParams';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';

type Entry = Destination & { title: string; icon: IconName };

/**
 * Two entries share one route id and differ only in orderType, 3 or 4. The rows are therefore
 * keyed by title, which has to stay unique.
 */
const lists: Entry[] = [
  { title: '商城订单', icon: 'package', id: 'ShopOrderListPage' },
  { title: '我的拼团', icon: 'users', id: 'PartnerOrderListPage' },
  { title: '我的助力', icon: 'gift', id: 'BargainOrderListPage' },
  { title: '我的秒杀', icon: 'clock', id: 'ActivityOrderListPage', params: { orderType: 3 } },
  { title: '限时半价', icon: 'ticket-percent', id: 'ActivityOrderListPage', params: { orderType: 4 } },
];

/** The way to every list of mall orders. */
export const OrderHubScreen = defineScreen({
  view: function Hub() {
    const navigator = useNavigator();
    return (
      <Page title="商城订单">
        <Scroll>
          <Card flush>
            <Rows>
              {lists.map(({ title, icon, id, params }) => (
                <Row key={title} title={title} icon={icon} onPress={() => navigator.push(id, params as never)} />
              ))}
            </Rows>
          </Card>
        </Scroll>
      </Page>
    );
  },
});
