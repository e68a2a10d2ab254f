import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { defineScreen } from '../../core/screen/defineScreen';
import { RowsPage } from './RowsPage';
import { settingsModel } from './settingsModel';

/** Opened by links only; the personal centre has a settings page of its own. */
export const SettingScreen = defineScreen({
  model: (context) => settingsModel(context, 'top'),
  view: ({ model }) => (
    <RowsPage title="设置">
      <Card flush>
        <Rows>
          <Row title="关于我们" onPress={() => model.open('aboutUs')} />
          <Row title="退出" onPress={model.onLogoutTap} />
        </Rows>
      </Card>
    </RowsPage>
  ),
});
