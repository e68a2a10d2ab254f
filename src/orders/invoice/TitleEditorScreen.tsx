/*
 * Puts the title form over a TitleEditor, for a new title as well as a stored one. Presses on the
 * rows go to the editor, and the foot button starts save and shows busy while it runs. The data
 * parameter passes through readInvoice, so opening without it gives an empty company title, and
 * edits never reach the opener's record.
 */
import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { readInvoice } from './invoiceInfo';
import { InvoiceTitleForm } from './InvoiceTitleForm';
import { TitleEditor } from './TitleEditor';

export const TitleEditorScreen = defineScreen({
  params: { data: readInvoice, fetchData: param.callback<() => unknown>() },
  // fetchData runs only after a save that the server accepted.
  model: (context, { data, fetchData }) => new TitleEditor(context, data, fetchData),
  view: ({ model }) => (
    <Page title="编辑信息">
      <KeyboardScroll>
        <Card flush>
          <InvoiceTitleForm
            invoice={model.data}
            onChangeType={model.changeType}
            onPressTitle={model.typeTitle}
            onPressNumber={model.typeNumber}
          />
        </Card>
      </KeyboardScroll>
      <PageFoot>
        <PrimaryButton title="完成" busy={model.saving.busy} onPress={() => void model.save()} />
      </PageFoot>
    </Page>
  ),
});
