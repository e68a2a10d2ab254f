import { useState } from 'react';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CartBar } from './CartBar';
import { CartLine } from './CartLine';
import { CartModel } from './CartModel';

export const ShoppingCartScreen = defineScreen({
  params: { hideBack: param.flag(), refreshData: param.callback<() => void>() },
  model: (context, params) => new CartModel(context, params),
  view: ({ model }) => {
    const filled = model.dataList.length > 0;
    return (
      <View style={styles.page}>
        <NavBar
          title="购物车"
          leftElment={model.hideBack ? null : undefined}
          rightElment={filled ? <ModeButton model={model} /> : null}
        />
        {filled ? <Lines model={model} /> : <Nothing model={model} />}
      </View>
    );
  },
});

const ModeButton = observer(function ModeButton({ model }: { model: CartModel }) {
  return (
    <Touch style={styles.mode} onPress={model.onChangeBalanceStatusTap}>
      <AppText style={styles.modeText}>{model.isShowBalance ? '编辑' : '完成'}</AppText>
    </Touch>
  );
});

const Lines = observer(function Lines({ model }: { model: CartModel }) {
  // Loads that the screen starts by itself show no spinner.
  const [pulled, setPulled] = useState(false);
  const pull = () => {
    setPulled(true);
    void model.goodsListData().finally(() => setPulled(false));
  };
  return (
    <>
      <List
        data={model.dataList}
        renderItem={({ item }) => <CartLine line={item} model={model} />}
        keyExtractor={({ cartId }) => String(cartId)}
        contentContainerStyle={styles.lines}
        refreshing={pulled}
        onRefresh={pull}
      />
      <CartBar model={model} />
    </>
  );
});

const Nothing = observer(function Nothing({ model }: { model: CartModel }) {
  if (model.isRequesting) return <LoadingView isShow />;
  if (model.refusal !== undefined) return <FailedView refusal={model.refusal} onRetry={() => void model.goodsListData()} />;
  return (
    <View style={styles.empty}>
      <Picture source={require('../../resource/imgs/mall/cartEmpty.png') as number} style={styles.emptyPicture} />
      <PrimaryButton kind="second" title="去逛逛" style={styles.stroll} onPress={model.goHome} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  lines: { paddingBottom: 12 },
  mode: { height: 40, paddingHorizontal: 15, justifyContent: 'center' },
  modeText: { fontSize: 15, color: color.text },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 60 },
  emptyPicture: { width: 162, height: 126 },
  stroll: { width: 140, height: 40, marginTop: 24 },
});
