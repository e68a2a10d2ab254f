/*
 * Shows a member's phone number and leads to the screens that change it or the login password. The
 * model wraps the member record and hands out its `load` beside the navigator's `push`, which the
 * rows call with a route name.
 */
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { defineScreen } from '../../core/screen/defineScreen';
import { memberRecord } from '../../core/session/memberRecord';
import { RowsPage } from './RowsPage';

export const AccountSecurityScreen = defineScreen({
  model: (context) => {
    const member = memberRecord(context, true);
    return { member, load: member.load, open: context.navigator.push };
  },
  // Until the record has a value, the first row stands without a number but can still be tapped.
  view: ({ model }) => (
    <RowsPage title="账户安全">
      <Card flush>
        <Rows>
          <Row title="修改手机号" value={model.member.value?.mobile} onPress={() => model.open('changePhone')} />
          <Row title="修改登录密码" onPress={() => model.open('forgotPassword', { type: 1 })} />
        </Rows>
      </Card>
    </RowsPage>
  ),
});
