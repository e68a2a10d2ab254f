/*
 * Shows the invoice row of the booking form: the server's words where the hotel gives none,
 * otherwise the chosen invoice or an offer to add one. A tap opens the invoice page through the
 * model, which keeps the result.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { asText } from '../../core/util/read';
import { Field } from '../shared/FormFields';
import type { BookingQuote } from './bookingQuote';
import type { HotelOrderModel } from './HotelOrderModel';

type Props = { model: HotelOrderModel; quote: BookingQuote };

/** Where the hotel gives no invoice, the server says what else there is. */
export const InvoiceField = observer(function InvoiceField({ model, quote }: Props) {
  // chooseInvoice is taken off the model and called without it, so it depends on being bound
  // there.
  const { invoice, chooseInvoice } = model;
  if (!quote.hasInvoice) return <Field label="发票">{quote.invoice}</Field>;
  // A blank title or number is dropped, so it leaves no empty line.
  return (
    <Field label="发票" onPress={chooseInvoice}>
      {invoice ? (
        <View>
          {[asText(invoice.title), asText(invoice.number)].filter(Boolean).map((line) => (
            <AppText key={line} size="body">
              {line}
            </AppText>
          ))}
        </View>
      ) : (
        <View style={styles.offer}>
          <AppText size="body" tone="hint">
            暂不开具
          </AppText>
          <AppText size="body" tone="accentText">
            开具发票
          </AppText>
        </View>
      )}
    </Field>
  );
});

const styles = StyleSheet.create({
  offer: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
