/** Reports of the service that brings new versions of the app's own code. */
export type UpdateReport =
  | { status: 'checking' | 'awaitingUser' | 'installing' }
  | { status: 'downloading'; receivedBytes: number; totalBytes: number }
  | { status: 'upToDate' | 'ignored' | 'failed' | 'installed' };

/** The service asks the user itself, in these words. */
export type UpdatePrompt = {
  title: string;
  optionalUpdateMessage: string;
  optionalInstallButtonLabel: string;
  optionalIgnoreButtonLabel: string;
  mandatoryUpdateMessage: string;
  mandatoryContinueButtonLabel: string;
  appendReleaseDescription: boolean;
  descriptionPrefix: string;
};
