import { StyleSheet } from 'react-native';

import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { TravellerPickerModel, type SetOutMan } from './TravellerPickerModel';
import { TravellerRow } from './TravellerRow';

export const TravellerPickerScreen = defineScreen({
  params: { adultCount: param.number(), childrenCount: param.number(), setOutMan: param.callback<SetOutMan>() },
  model: (context, params) => new TravellerPickerModel(context, params),
  view: ({ model }) => (
    <Page bar={<NavBar title="常用联系人" rightElment={<BarWord title="完成" onPress={model.finish} />} />}>
      <PagedList
        pager={model.travellers}
        contentContainerStyle={styles.list}
        header={
          <Card flush>
            <Row icon="user-plus" title="新增旅客" onPress={model.add} />
          </Card>
        }
        empty={<NoDataView text="暂无出行人" />}
        renderRow={(tourist) => <TravellerRow tourist={tourist} model={model} />}
      />
    </Page>
  ),
});

const styles = StyleSheet.create({
  list: { paddingTop: room.m },
});
