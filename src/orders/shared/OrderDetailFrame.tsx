import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '../../components/kit/colors';
import { LoadingView } from '../../components/states/LoadingView';
import { DisconnectEmpty, ErrorPage } from '../../components/states/NoDataView';
import type { OrderDetail } from './orderDetail';
import type { OrderRecord } from './OrderRecord';

type Props = {
  record: OrderRecord;
  bar: ReactNode;
  children: (order: OrderDetail) => ReactNode;
  /** Stands still below the order. */
  footer?: ReactNode;
};

/** The page of one order: waiting, the reason why there is none, or the order. */
export const OrderDetailFrame = observer(function OrderDetailFrame({ record, bar, children, footer }: Props) {
  const { state, value, busy, load } = record.loader;
  return (
    <View style={styles.screen}>
      {bar}
      <View style={styles.body}>
        {state === 'failed' && record.refusal ? <ErrorPage message={record.refusal} /> : null}
        {state === 'failed' && !record.refusal ? <DisconnectEmpty onPress={() => void load()} /> : null}
        {value ? (
          <>
            <ScrollView contentContainerStyle={styles.page}>{children(value)}</ScrollView>
            {footer}
          </>
        ) : null}
        <LoadingView isShow={busy || state === 'loading'} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  body: { flex: 1 },
  page: { paddingBottom: 20 },
});
