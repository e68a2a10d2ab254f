import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import { DisconnectEmpty } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { ChoiceContryModel, type SetContry } from './ChoiceContryModel';

export const ChoiceContryScreen = defineScreen({
  params: { setContry: param.callback<SetContry>() },
  model: (context, { setContry }) => new ChoiceContryModel(context, setContry),
  view: ChoiceContryView,
});

function ChoiceContryView({ model }: { model: ChoiceContryModel }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.header, { paddingTop: top }]}>
        <Icon name="search" size={16} tone="hint" />
        <AppInput
          placeholder="选择国家或地区"
          returnKeyType="done"
          autoCorrect={false}
          value={model.keyword}
          onChangeText={model.search}
          style={styles.input}
        />
        <Touch accessibilityLabel="关闭" hitSlop={8} style={styles.close} onPress={model.close}>
          <Icon name="x" tone="hint" />
        </Touch>
      </View>
      {model.isCutOff ? (
        <DisconnectEmpty onPress={model.retry} />
      ) : (
        <List
          data={model.list}
          keyExtractor={({ country_name, country_code }) => country_name + country_code}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
          renderItem={({ item }) => (
            <Touch style={styles.row} onPress={() => model.choose(item)}>
              <AppText numberOfLines={1} style={styles.name}>
                {item.country_name}
              </AppText>
              <AppText style={styles.code}>{item.country_code}</AppText>
            </Touch>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    backgroundColor: color.card,
    boxShadow: '0px 1px 6px rgba(0,0,0,0.08)',
    zIndex: 1,
  },
  input: { flex: 1, height: 45, marginLeft: 10, fontSize: type.body.fontSize },
  close: { width: 52, height: 45, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  name: { flexShrink: 1, ...type.body, color: color.text },
  code: { marginLeft: 16, ...type.body, color: color.hint },
});
