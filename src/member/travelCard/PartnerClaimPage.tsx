import type { ReactNode } from 'react';
import { observer } from 'mobx-react-lite';

import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { RightPage } from '../shared/RightPage';
import type { PartnerClaimModel } from './PartnerClaimModel';

type Props<Right extends { give: number }> = {
  model: PartnerClaimModel<Right>;
  flush?: boolean;
  children: (right: Right) => ReactNode;
};

function Page<Right extends { give: number }>({ model, flush, children }: Props<Right>) {
  return (
    <>
      <RightPage loader={model.right} title="合作年卡特权" action={model.actionOf} flush={flush} dark>
        {children}
      </RightPage>
      <Dialog visible={model.asksToUpgrade} onClose={model.toggleQuestion}>
        <Question
          title="会员专享"
          text="开通会员卡，即可免费领取合作年卡"
          answers={[
            { title: '残忍拒绝', quiet: true, onPress: model.toggleQuestion },
            { title: '升级，领年卡', onPress: model.upgrade },
          ]}
        />
      </Dialog>
    </>
  );
}

/** Both pages of the partner's annual card: their claim is the same. */
export const PartnerClaimPage = observer(Page) as typeof Page;
