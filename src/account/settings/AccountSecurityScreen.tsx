import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { defineScreen } from '../../core/screen/defineScreen';
import { RowsPage } from './RowsPage';

export const AccountSecurityScreen = defineScreen({
  view: () => (
    <RowsPage title="账户安全">
      <Card flush>
        <Rows>
          <Row title="修改手机号" />
          <Row title="修改登录密码" />
        </Rows>
      </Card>
    </RowsPage>
  ),
});
