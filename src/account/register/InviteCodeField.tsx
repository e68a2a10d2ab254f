import { StyleSheet } from 'react-native';

import { Icon } from '../../components/base/Icon';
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
          <Icon name="circle-question-mark" size={18} tone="hint" />
        </Touch>
      }
    />
  );
}

const styles = StyleSheet.create({ help: { padding: 12, marginRight: -12 } });
