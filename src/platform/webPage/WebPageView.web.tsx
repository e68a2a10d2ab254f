type Props = { url: string; onLoadEnd: () => void };

/** Pages of other origins keep their own storage; one from the app's origin must not reach the app's. */
function permissions(url: string): string {
  const foreign = URL.canParse(url) && new URL(url).origin !== window.location.origin;
  return `allow-scripts allow-forms allow-popups${foreign ? ' allow-same-origin' : ''}`;
}

export function WebPageView({ url, onLoadEnd }: Props) {
  return (
    <iframe
      src={url}
      title="网页"
      sandbox={permissions(url)}
      referrerPolicy="no-referrer"
      onLoad={onLoadEnd}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
