import { View } from 'react-native';

import { fill } from '../kit/fill';
import { AppText } from '../base/AppText';

export function LoadingView({ isShow = false }: { isShow?: boolean }) {
  return isShow ? (
    <View style={fill}>
      <AppText>努力加载中..</AppText>
    </View>
  ) : null;
}
