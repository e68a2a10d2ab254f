import { useState } from 'react';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView, NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CartBar } from './CartBar';
import { CartLine } from './CartLine';
import { CartModel } from './CartModel';

export const ShoppingCartScreen = defineScreen({
  params: { hideBack: param.flag(), refreshData: param.callback<() => void>() },
  model: (context, params) => new CartModel(context, params),
  view: ({ model }) => {
    const filled = model.lines.length > 0;
    return (
      <Page
        bar={
          <NavBar
            title="购物车"
            leftElment={model.hideBack ? null : undefined}
            rightElment={filled ? <ModeButton model={model} /> : null}
          />
        }
      >
        {filled ? <Lines model={model} /> : <Nothing model={model} />}
      </Page>
    );
  },
});

const ModeButton = observer(function ModeButton({ model }: { model: CartModel }) {
  return (
    <Touch style={styles.mode} onPress={model.switchMode}>
      <AppText style={styles.modeText}>{model.isEditing ? '完成' : '编辑'}</AppText>
    </Touch>
  );
});

const Lines = observer(function Lines({ model }: { model: CartModel }) {
  // Loads that the screen starts by itself show no spinner.
  const [pulled, setPulled] = useState(false);
  const pull = () => {
    setPulled(true);
    void model.begin().finally(() => setPulled(false));
  };
  return (
    <>
      <List
        data={model.lines}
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
  if (model.refusal !== undefined) return <FailedView refusal={model.refusal} onRetry={model.retry} />;
  return (
    <NoDataView
      image={require('../../resource/imgs/mall/cartEmpty.png') as number}
      text="购物车还是空的"
      buttonStyle={{ title: '去逛逛', onPress: model.goHome }}
    />
  );
});

const styles = StyleSheet.create({
  lines: { paddingBottom: 12 },
  mode: { height: 40, paddingHorizontal: 15, justifyContent: 'center' },
  modeText: { ...type.body, color: color.text },
});
