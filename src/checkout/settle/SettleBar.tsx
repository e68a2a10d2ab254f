import { observer } from 'mobx-react-lite';

import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import type { SettleModel } from './SettleModel';
import type { SettlePreview } from './settlePreview';

export const SettleBar = observer(function SettleBar({ model, preview }: { model: SettleModel; preview: SettlePreview }) {
  return (
    <PageFoot label="总金额：" amount={model.payPrice} note={`(运费：￥${preview.freight})`}>
      <PrimaryButton title="提交订单" onPress={model.submit} />
    </PageFoot>
  );
});
