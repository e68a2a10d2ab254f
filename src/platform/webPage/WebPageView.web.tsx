import type { ReactNode } from 'react';

/** Browsers tell by themselves what did not come. */
type Props = { url: string; onLoadEnd?: () => void; scripts?: boolean; renderFailure: (retry: () => void) => ReactNode };

/** Pages of other origins keep their own storage; one from the app's origin must not reach the app's. */
function permissions(url: string, scripts: boolean): string {
  const foreign = URL.canParse(url) && new URL(url).origin !== window.location.origin;
  return `${scripts ? 'allow-scripts ' : ''}allow-forms allow-popups${foreign ? ' allow-same-origin' : ''}`;
}

export function WebPageView({ url, onLoadEnd, scripts = true }: Props) {
  return (
    <iframe
      src={url}
      title="网页"
      sandbox={permissions(url, scripts)}
      referrerPolicy="no-referrer"
      allowFullScreen
      onLoad={onLoadEnd}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
