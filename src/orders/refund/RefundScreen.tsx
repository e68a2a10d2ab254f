/*
 * Lays out the refund form: a card with the goods, a card with the explanation and the amount, and
 * a foot with the submit button. The screen declares neither params nor a model, so the view takes
 * nothing from its opener, and the texts shown are literals in it.
 */
import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { FormRow } from '../../components/forms/FormRow';
import { ItemRow } from '../../components/orders/ItemRow';
import { defineScreen } from '../../core/screen/defineScreen';

/** The form as drawn. Neither where its goods come from nor what it sends is settled yet. */
export const RefundScreen = defineScreen({
  // `PageFoot` is a sibling of `Scroll`, not a child, so the button does not move away with the
  // form when that scrolls.
  view: () => (
    <Page title="申请退款">
      <Scroll>
        <Card>
          <ItemRow picture="" name="11111111111" spec="2222222" />
        </Card>
        <Card flush>
          <FormRow label="退款说明" placeholder="必填" keyboardType="number-pad" maxLength={11} />
          <Row
            title="退款金额"
            value={
              <AppText size="body" tone="accentText" bold>
                {'¥ 8.80'}
              </AppText>
            }
          />
        </Card>
      </Scroll>
      <PageFoot>
        <PrimaryButton title="提交" onPress={() => undefined} />
      </PageFoot>
    </Page>
  ),
});
