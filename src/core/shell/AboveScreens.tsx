/*
 * Gathers the app-wide hosts in one fragment, where a later sibling is drawn over an earlier one.
 */
import { observer } from 'mobx-react-lite';

import { useServices } from '../screen/contexts';
import { AlertHost } from './AlertHost';
import { LoadingCover } from './LoadingCover';
import { Notices } from './Notices';
import { OtherApps } from './OtherApps';
import { SecondTap } from './SecondTap';

/** What belongs to no screen and lies over all of them. */
export const AboveScreens = observer(function AboveScreens() {
  // The key of `SecondTap` joins the first alert's serial with the network error flag, so a change
  // of either mounts it afresh.
  const { alerts, appStore } = useServices();
  return (
    <>
      <AlertHost />
      <LoadingCover />
      <Notices />
      <SecondTap key={`${alerts.queue[0]?.serial} ${appStore.netErrorVisible}`} />
      <OtherApps />
    </>
  );
});
