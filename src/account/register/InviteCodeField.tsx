/*
 * Wraps the form's Field with a help button at its end that opens InviteHelpDialog; the text
 * belongs to the caller, and only the open state lives here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Field } from '../form/Field';
import { InviteHelpDialog } from './InviteHelpDialog';

type Props = { value: string; onChangeText: (text: string) => void };

/** Also tells where to get a code. */
export function InviteCodeField(input: Props) {
  const [explains, setExplains] = useState(false);
  return (
    <>
      <Field
        placeholder="输入邀请码"
        {...input}
        trailing={
          <Touch accessibilityLabel="如何获取邀请码" style={styles.help} onPress={() => setExplains(true)}>
            <Icon name="circle-question-mark" size={18} tone="hint" />
          </Touch>
        }
      />
      <InviteHelpDialog visible={explains} onClose={() => setExplains(false)} />
    </>
  );
}

/**
 * The padding makes the 18-point icon a 44-point target (13 + 18 + 13), and the negative margin
 * takes the right-hand 13 back so that the icon stays at the edge.
 */
const styles = StyleSheet.create({ help: { padding: 13, marginRight: -13 } });
