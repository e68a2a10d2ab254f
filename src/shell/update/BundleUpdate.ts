import type { ScreenContext } from '../../core/screen/screenContext';
import { quitApp } from '../../platform/quit/quit';
import type { UpdateReport } from '../../platform/updates/types';
import { syncBundle } from '../../platform/updates/updates';
import { makeModel } from '../../core/util/makeModel';
import { HotUpdateProgress } from './HotUpdateProgress';

const prompt = {
  title: '更新提示',
  optionalUpdateMessage: '有新版本了，是否更新？',
  optionalInstallButtonLabel: '后台更新',
  optionalIgnoreButtonLabel: '稍后',
  mandatoryUpdateMessage: '必须更新后才能使用',
  mandatoryContinueButtonLabel: '立即更新',
  appendReleaseDescription: true,
  descriptionPrefix: '更新内容：',
};

/** New code for the app, brought over the air. */
export class BundleUpdate {
  /** There while a download runs. */
  progress: HotUpdateProgress | undefined = undefined;

  constructor(private readonly needs: Pick<ScreenContext, 'alerts' | 'life'>) {
    makeModel(this);
  }

  start(): void {
    this.needs.life.onEnd(syncBundle(prompt, this.report));
  }

  report(report: UpdateReport): void {
    switch (report.status) {
      case 'downloading':
        this.progress ??= new HotUpdateProgress();
        this.progress.updateProgress(report.totalBytes > 0 ? report.receivedBytes / report.totalBytes : 0);
        break;
      case 'installed':
        this.progress = undefined;
        setTimeout(() => void this.askForRestart(), 500);
        break;
      case 'upToDate':
      case 'ignored':
      case 'failed':
        this.progress = undefined;
    }
  }

  private async askForRestart(): Promise<void> {
    await this.needs.alerts.tell('更新完成', '点击确认按钮重启app应用新的更新', '确认');
    quitApp();
  }
}
