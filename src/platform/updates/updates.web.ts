import type { UpdatePrompt, UpdateReport } from './types';

/** A page is as new as its last load. */
export function syncBundle(_prompt: UpdatePrompt, _onReport: (report: UpdateReport) => void): () => void {
  return () => undefined;
}
