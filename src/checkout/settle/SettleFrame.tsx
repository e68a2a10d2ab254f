import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { PayWaySelector } from '../shared/PayWaySelector';
import type { SettleModel } from './SettleModel';
import type { SettlePreview } from './settlePreview';

type Props = {
  model: SettleModel;
  onBackPress: () => void;
  /** `Card`s. */
  children: (preview: SettlePreview) => ReactNode;
  /** A `PageFoot`. */
  foot: (preview: SettlePreview) => ReactNode;
  /** Sheets and dialogs of the page's own. */
  over?: ReactNode;
};

/** The page before a payment: its purchase as the mall sums it up, and the way to pay. */
export const SettleFrame = observer(function SettleFrame({ model, onBackPress, children, foot, over }: Props) {
  const { preview } = model;
  return (
    <View style={styles.page}>
      <NavBar title="订单确认" onBackPress={onBackPress} />
      {preview ? (
        <>
          <Scroll style={styles.rest}>{children(preview)}</Scroll>
          {foot(preview)}
        </>
      ) : (
        <View style={styles.rest}>
          {model.refusal === undefined ? (
            <LoadingView isShow />
          ) : (
            <FailedView refusal={model.refusal} onRetry={() => void model.load()} />
          )}
        </View>
      )}
      <LoadingView isShow={model.isBusy} />
      {over}
      <PayWaySelector payment={model.payment} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  rest: { flex: 1 },
});
