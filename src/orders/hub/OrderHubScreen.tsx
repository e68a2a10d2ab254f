import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import type { IconName } from '../../components/kit/iconPaths';
import { room } from '../../components/kit/theme';
import type { Destination } from '../../core/navigation/routeParams';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';

type Entry = Destination & { title: string; icon: IconName };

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
        <Card flush style={styles.lists}>
          <Rows>
            {lists.map(({ title, icon, id, params }) => (
              <Row key={title} title={title} icon={icon} onPress={() => navigator.push(id, params as never)} />
            ))}
          </Rows>
        </Card>
      </Page>
    );
  },
});

const styles = StyleSheet.create({ lists: { marginTop: room.m } });
