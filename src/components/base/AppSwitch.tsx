import { Platform, Switch } from 'react-native';

import { color } from '../kit/theme';

type Props = { value: boolean; onValueChange: (value: boolean) => void; accessibilityLabel?: string };

/** On and off, in the app's colour on every platform. */
export function AppSwitch(props: Props) {
  return (
    <Switch
      trackColor={{ false: color.off, true: color.buy }}
      thumbColor={color.white}
      {...Platform.select({ web: { activeThumbColor: color.white } })}
      {...props}
    />
  );
}
