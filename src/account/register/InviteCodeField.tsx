import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Field } from '../form/Field';

type Props = { value: string; onChangeText: (text: string) => void; onHelp: () => void };

export function InviteCodeField({ onHelp, ...input }: Props) {
  return (
    <Field
      placeholder="输入邀请码"
      {...input}
      trailing={
        <Touch accessibilityLabel="如何获取邀请码" style={styles.help} onPress={onHelp}>
          <Picture source={require('../../resource/icons/help.png') as number} style={styles.icon} />
        </Touch>
      }
    />
  );
}

const styles = StyleSheet.create({ help: { padding: 12, marginRight: -12 }, icon: { width: 18, height: 18 } });
