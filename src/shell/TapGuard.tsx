import { observer } from 'mobx-react-lite';

import { SecondTap } from '../core/overlay/SecondTap';
import { useServices } from '../core/screen/contexts';

/** Begins anew with every screen and every question that comes in front, or gives way to another. */
export const TapGuard = observer(function TapGuard() {
  const { alerts, appStore, stack } = useServices();
  return <SecondTap key={[stack.top.key, alerts.queue[0]?.serial, appStore.netErrorVisible].join()} />;
});
