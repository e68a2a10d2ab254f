import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { fill } from '../components/kit/fill';
import { ConfirmAlert } from '../components/overlay/ConfirmAlert';
import { useServices } from '../core/screen/contexts';

/** Draws the oldest open question; the next one waits for its answer. */
export const AlertHost = observer(function AlertHost() {
  const [open] = useServices().alerts.queue;
  if (!open) return null;
  return (
    <View style={fill}>
      <ConfirmAlert key={open.serial} {...open} onAnswer={open.answer} />
    </View>
  );
});
