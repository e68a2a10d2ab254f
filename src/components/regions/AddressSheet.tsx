import { View } from 'react-native';

import { gScreen } from '../../core/env/device';
import { BottomSheet } from '../overlay/Sheet';
import { AddressSelector, type AddressSelectorProps } from './AddressSelector';

type Props = AddressSelectorProps & {
  visible: boolean;
  onClose: () => void;
  height?: number;
};

/** The selector over the lower part of the screen. It starts at the provinces each time it opens. */
export function AddressSheet({ visible, onClose, height = gScreen.height * 0.6, ...selector }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose} style={{ maxHeight: '90%' }}>
      <View style={{ height, flexShrink: 1 }}>
        <AddressSelector {...selector} />
      </View>
    </BottomSheet>
  );
}
