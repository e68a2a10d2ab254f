/*
 * Joins the front page's model to its view and chooses what to draw by the model's state: the
 * list, a loading view, or a failure whose retry loads again.
 */
import { StyleSheet, View } from 'react-native';

import { color } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { HomeList } from './HomeList';
import { MallHomeModel } from './MallHomeModel';

export const ShopHomeScreen = defineScreen({
  model: (context) => new MallHomeModel(context),
  view: ({ model }) => {
    // Once an answer has been merged the state stays ready, so a later failure leaves the list in
    // place.
    if (model.state === 'ready') return <HomeList model={model} />;
    return (
      <View style={styles.page}>
        {model.state === 'loading' ? (
          <LoadingView isShow />
        ) : (
          <FailedView refusal={model.refusal} onRetry={() => void model.load()} />
        )}
      </View>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
