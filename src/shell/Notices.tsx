import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { onConnectionChange } from '../platform/network/network';
import { useServices } from '../core/screen/contexts';
import { NetErrorModal } from './NetErrorModal';
import { OfflineBanner } from './OfflineBanner';
import { Toast } from './Toast';

/** Each is made when it first has something to say, so that the app's start does without them. */
export const Notices = observer(function Notices() {
  const { HUD, appStore } = useServices();
  const [losses, setLosses] = useState(0);
  useEffect(() => onConnectionChange((connected) => connected || setLosses((count) => count + 1)), []);

  return (
    <>
      {appStore.netErrorVisible ? <NetErrorModal /> : null}
      {HUD.serial > 0 ? <Toast /> : null}
      {losses > 0 ? <OfflineBanner key={losses} /> : null}
    </>
  );
});
