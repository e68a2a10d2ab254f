/*
 * Draws the invoice row of the booking form in one of three ways. A quote without an invoice shows
 * the server's own words and gets no press handler. Otherwise the row shows the title and number
 * already chosen, or a hint beside the offer, and a press calls the model's chooseInvoice.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { ChoiceRow } from '../../components/forms/FormRow';
import { asText } from '../../core/util/read';
import type { BookingQuote } from './bookingQuote';
import type { HotelOrderModel } from './HotelOrderModel';

type Props = { model: HotelOrderModel; quote: BookingQuote };

/** Where the hotel gives no invoice, the server says what else there is. */
export const InvoiceField = observer(function InvoiceField({ model, quote }: Props) {
  // chooseInvoice leaves the model as a bare function here, so it must work without being called
  // as a method of it.
  const { invoice, chooseInvoice } = model;
  if (!quote.hasInvoice) return <ChoiceRow wide label="发票" value={quote.invoice} />;
  const chosen = invoice ? (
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
  );
  return <ChoiceRow wide label="发票" value={chosen} onPress={chooseInvoice} />;
});

const styles = StyleSheet.create({
  offer: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
