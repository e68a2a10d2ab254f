/*
 * Draws the rows of an invoice title: chips for the type, the title itself and, for a company, its
 * tax number. It keeps no state. The values come from the invoice and presses go back through
 * callbacks, so the owner has to pass a changed invoice before the rows show anything new.
 */
import { StyleSheet, View } from 'react-native';

import { Row, Rows } from '../../components/cards/Row';
import { Chips } from '../../components/forms/Chips';
import { company, person, type InvoiceInfo } from './invoiceInfo';

const types = [
  { value: company, name: '公司' },
  { value: person, name: '个人' },
];

type Props = {
  invoice: InvoiceInfo;
  onChangeType: (type: number) => void;
  onPressTitle: () => void;
  /** Absent where the number comes with the title. */
  onPressNumber?: () => void;
};

/** Whom an invoice names. Rows of a card. */
export function InvoiceTitleForm({ invoice, onChangeType, onPressTitle, onPressNumber }: Props) {
  const { titleType, title, number } = invoice;
  return (
    <Rows>
      <Row
        title="抬头类型："
        value={
          <View style={styles.types}>
            <Chips options={types} isChosen={(type) => type === titleType} onPress={onChangeType} />
          </View>
        }
      />
      <Row title="发票抬头：" value={title} onPress={onPressTitle} />
      {titleType === company ? <Row title="纳税人识别号：" value={number} onPress={onPressNumber} /> : null}
    </Rows>
  );
}

/**
 * The negative margin takes 8 points off above and below, so the chips add less height to their
 * row.
 */
const styles = StyleSheet.create({ types: { marginVertical: -8 } });
