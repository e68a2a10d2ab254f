import { makeModel } from '../util/makeModel';

export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive' };
export type AlertRequest = { title?: string; message?: string; buttons: AlertButton[] };
type Open = AlertRequest & { serial: number; answer: (index: number) => void };

/** Questions to the user, one after another. Answers with the index of the button. */
export class Alerts {
  queue: Open[] = [];
  private serial = 0;

  constructor() {
    makeModel(this);
  }

  ask(request: AlertRequest): Promise<number> {
    return new Promise((resolve) => {
      const serial = ++this.serial;
      const open: Open = {
        ...request,
        serial,
        answer: (index) => {
          this.queue = this.queue.filter((open) => open.serial !== serial);
          resolve(index);
        },
      };
      this.queue = [...this.queue, open];
    });
  }

  async tell(title: string, message = '', button = '确定'): Promise<void> {
    await this.ask({ title, message, buttons: [{ text: button }] });
  }
}
