/*
 * Lays out the invoice form of a booking over a ReceiverModel. The word in the bar calls finish
 * and the switch calls turn; while the switch is on, the notice, the title rows, the content and
 * the email are shown from the model's draft. The screen keeps no values of its own, so hiding the
 * rows loses nothing: the choices stay in the model and are there again when the switch goes back
 * on.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppSwitch } from '../../components/base/AppSwitch';
import { AppText } from '../../components/base/AppText';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { color, room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { InvoiceTitleForm } from './InvoiceTitleForm';
import { ReceiverModel, type TakeInvoice } from './ReceiverModel';

export const ReceiverScreen = defineScreen({
  params: { isUseInvoice: param.flag(), selectedInvoiceData: param.record<object>(), done: param.callback<TakeInvoice>() },
  // The parameters are handed over whole, so the names declared above have to match those the
  // model reads.
  model: (context, params) => new ReceiverModel(context, params),
  // The title form gets no handler for the number, because a picked title brings its number along.
  // The email falls back with || since an unset one is an empty text, which ?? would let through
  // as a blank row.
  view: ({ model }) => {
    const { switchOn, draft } = model;
    return (
      <Page bar={<NavBar title="填写发票信息" rightElment={<BarWord title="完成" onPress={model.finish} />} />}>
        <Scroll>
          <Card flush>
            <Row
              title="需要发票"
              value={<AppSwitch accessibilityLabel="需要发票" value={switchOn} onValueChange={model.turn} />}
            />
          </Card>
          {switchOn ? (
            <>
              <AppText size="note" tone="danger" style={styles.note}>
                发票金额为实际支付金额（不包括优惠劵和立减金额）
              </AppText>
              <Card flush>
                <Row
                  title="发票类型："
                  value={
                    <View>
                      <Tag>电子发票</Tag>
                    </View>
                  }
                />
                <View style={styles.line} />
                <InvoiceTitleForm invoice={draft.invoice} onChangeType={model.changeType} onPressTitle={model.pickTitle} />
              </Card>
              <Card flush>
                <Rows>
                  <Row title="发票内容：" value={draft.content} />
                  <Row title="邮箱：" value={draft.email || '请输入邮箱地址'} onPress={model.typeEmail} />
                </Rows>
              </Card>
            </>
          ) : null}
        </Scroll>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  note: { marginHorizontal: room.xl, marginBottom: room.m },
  line: { height: StyleSheet.hairlineWidth, marginLeft: room.l, backgroundColor: color.line },
});
