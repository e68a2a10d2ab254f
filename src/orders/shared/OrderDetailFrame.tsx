/*
 * Shows an order's page once the loader has it, with the order scrolling and the footer fixed
 * beneath.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { LoadFrame } from '../../components/states/LoadFrame';
import type { Loader } from '../../core/screen/Loader';
import type { OrderDetail } from './orderDetail';

type Props = {
  loader: Loader<OrderDetail>;
  bar: ReactNode;
  /**
   * Called with the loaded order, so it need not handle a missing one. The footer is drawn in the
   * same step and thus appears together with the order.
   */
  children: (order: OrderDetail) => ReactNode;
  /** Stands still below the order. */
  footer?: ReactNode;
};

/** The page of one order. */
export function OrderDetailFrame({ loader, bar, children, footer }: Props) {
  return (
    <LoadFrame loader={loader} bar={bar}>
      {(order) => (
        <>
          <ScrollView contentContainerStyle={styles.page}>{children(order)}</ScrollView>
          {footer}
        </>
      )}
    </LoadFrame>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 20 } });
