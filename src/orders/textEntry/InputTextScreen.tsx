import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { room, type } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';

/** Takes the text, or says what is wrong with it. */
export type SaveText = (text: string) => string | undefined;

class TextEntry {
  text = '';

  constructor(
    private readonly needs: Pick<ScreenContext, 'HUD' | 'navigator'>,
    readonly params: { title: string; defaultText: string; placeholder: string; detailText: string; onSave?: SaveText },
  ) {
    makeModel(this);
    this.text = params.defaultText;
  }

  type(text: string): void {
    this.text = text;
  }

  save(): void {
    const { onSave } = this.params;
    if (!onSave) return;
    const fault = onSave(this.text);
    if (fault) this.needs.HUD.show(fault);
    else this.needs.navigator.pop();
  }
}

/** One line of text for the screen below. */
export const InputTextScreen = defineScreen({
  params: {
    title: param.text(),
    defaultText: param.text(),
    placeholder: param.text(),
    detailText: param.text(),
    onSave: param.callback<SaveText>(),
  },
  model: (context, params) => new TextEntry(context, params),
  view: ({ model }) => {
    const { title, placeholder, detailText } = model.params;
    return (
      <Page title={title}>
        <KeyboardScroll>
          <Card flush>
            <AppInput
              autoFocus
              autoCapitalize="none"
              accessibilityLabel={title}
              placeholder={placeholder}
              value={model.text}
              onChangeText={model.type}
              clearButtonMode="while-editing"
              style={[type.body, styles.input]}
            />
          </Card>
          {detailText ? (
            <AppText size="note" tone="hint" style={styles.detail}>
              {detailText}
            </AppText>
          ) : null}
          <PrimaryButton title="保存" style={styles.save} onPress={model.save} />
        </KeyboardScroll>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  input: { height: 52, paddingHorizontal: room.l },
  detail: { marginHorizontal: room.xl, marginBottom: room.m },
  save: { marginHorizontal: room.m, marginTop: room.m },
});
