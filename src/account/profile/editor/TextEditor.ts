import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { isOk, messageOf, type Outcome } from '../../../core/request/reply';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import type { SavedExit } from '../SavedExit';
import { textFields, type TextFieldName } from './textFields';

/** One typed text. The server alone judges its form. */
export class TextEditor {
  text = '';

  constructor(
    readonly type: TextFieldName,
    readonly exit: SavedExit,
    private readonly HUD: ScreenContext['HUD'],
  ) {
    makeModel(this);
  }

  setText(text: string): void {
    this.text = text;
  }

  async save(): Promise<void> {
    const { missing, path, field } = textFields[this.type];
    if (!this.text) return this.HUD.showOnTop(missing);
    await this.exit.save(LunvikShopBaseUrl + path, { [field]: this.text }, saved);
  }
}

/** After a refusal the page keeps what was typed. */
export const saved = { say: (outcome: Outcome) => (isOk(outcome) ? '保存成功' : messageOf(outcome)) };
