import { observer } from 'mobx-react-lite';

import { Dialog } from '../../components/overlay/Sheet';
import { HotUpdateProgressView } from './HotUpdateProgressView';
import type { BundleUpdate } from './BundleUpdate';

export const BundleUpdateDialog = observer(function BundleUpdateDialog({ model }: { model: BundleUpdate }) {
  return (
    <Dialog visible={model.progress !== undefined} dim={0.35} style={{ width: 'auto', backgroundColor: 'transparent' }}>
      {model.progress ? <HotUpdateProgressView model={model.progress} /> : null}
    </Dialog>
  );
});
