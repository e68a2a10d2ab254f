import { observer } from 'mobx-react-lite';

import { BottomSheet } from '../../components/overlay/Sheet';
import { ActivitySpecModal } from '../specSheet/ActivitySpecModal';
import type { SaleSheet } from './SaleSheet';

export const SpecSheetHost = observer(function SpecSheetHost({ sheet: { open } }: { sheet: SaleSheet }) {
  return (
    <BottomSheet visible={open !== undefined} onClose={open?.close}>
      {open ? <ActivitySpecModal model={open} /> : null}
    </BottomSheet>
  );
});
