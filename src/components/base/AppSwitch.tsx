import { Platform, Switch } from 'react-native';

import { gColor } from '../../core/env/device';

type Props = { value: boolean; onValueChange: (value: boolean) => void; accessibilityLabel?: string };

/** On and off, in the app's colour on every platform. */
export function AppSwitch(props: Props) {
  return (
    <Switch
      trackColor={{ false: '#E3E5E8', true: gColor.mainColor }}
      thumbColor="#FFFFFF"
      {...Platform.select({ web: { activeThumbColor: '#FFFFFF' } })}
      {...props}
    />
  );
}
