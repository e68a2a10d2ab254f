import { View } from 'react-native';

import { AppText } from '../base/AppText';

export function NoDataView({ text = '暂无信息' }: { text?: string }) {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <AppText>{text}</AppText>
    </View>
  );
}
