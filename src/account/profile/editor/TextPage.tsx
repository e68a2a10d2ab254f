import { observer } from 'mobx-react-lite';

import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { FormRow } from '../../../components/forms/FormRow';
import { closer, Hint, pageStyles } from './editorParts';
import type { TextEditor } from './TextEditor';
import { textFields } from './textFields';

export const TextPage = observer(function TextPage({ model }: { model: TextEditor }) {
  const field = textFields[model.type];
  return (
    <KeyboardScroll>
      <Card flush>
        <FormRow
          label={'label' in field ? field.label : undefined}
          accessibilityLabel={field.title}
          placeholder={field.placeholder}
          value={model.text}
          onChangeText={model.setText}
          onSubmitEditing={() => void model.save()}
          returnKeyType="done"
          autoCapitalize="none"
          autoFocus
          style={'label' in field ? closer : null}
        />
      </Card>
      <Hint>{field.hint}</Hint>
      <PrimaryButton title="保存" busy={model.exit.busy} style={pageStyles.button} onPress={() => void model.save()} />
    </KeyboardScroll>
  );
});
