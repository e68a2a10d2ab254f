import type { ReactNode } from 'react';

export type PullAreaProps = {
  children: ReactNode;
  refreshing?: boolean;
  onRefresh?: (() => void) | null;
  /** Whether the list inside stands at its top. */
  atTop: () => boolean;
};

/** Phones pull their own lists down. */
export function PullArea({ children }: PullAreaProps) {
  return children;
}
