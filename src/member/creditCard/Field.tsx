import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

import { FormRow } from '../../components/forms/FormRow';
import type { Application, TextField } from './Application';

type Props = {
  of: Application;
  field: TextField;
  label: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  trailing?: ReactNode;
};

/** One line of the application. It shows what the record holds, however often its page is opened. */
export const Field = observer(function Field({ of, field, placeholder, ...row }: Props) {
  return (
    <FormRow
      {...row}
      placeholder={placeholder ?? `请输入${row.label}`}
      returnKeyType="done"
      value={of.form[field]}
      onChangeText={(text) => of.fill({ [field]: text })}
    />
  );
});
