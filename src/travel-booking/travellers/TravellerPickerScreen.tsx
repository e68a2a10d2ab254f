import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { color, room } from '../../components/kit/theme';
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
    <View style={styles.page}>
      <NavBar title="常用联系人" rightElment={<BarWord title="完成" onPress={model.finish} />} />
      <PagedList
        pager={model.outMen}
        contentContainerStyle={styles.list}
        header={
          <Card flush>
            <Row icon="user-plus" title="新增旅客" onPress={model.add} />
          </Card>
        }
        empty={<NoDataView text="暂无出行人" />}
        renderRow={(tourist) => <TravellerRow tourist={tourist} model={model} />}
      />
    </View>
  ),
});

/** What a form or a choice ends with, at the right end of its bar. */
export const BarWord = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touch hitSlop={8} style={styles.word} onPress={onPress}>
    <AppText size="body" tone="accentText" bold>
      {title}
    </AppText>
  </Touch>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  list: { paddingTop: room.m },
  word: { paddingHorizontal: room.l, height: 40, justifyContent: 'center' },
});
