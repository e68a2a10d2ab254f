import { useEffect, useRef } from 'react';

import type { HtmlFrameProps } from './types';

/** A page without an origin, so it reaches nothing of the app's; its links open in tabs of their own. */
export function HtmlFrame({ html, onMessage }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const handler = useRef(onMessage);
  useEffect(() => {
    handler.current = onMessage;
  });
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) handler.current(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      // Another page gets a frame of its own, so that the former one cannot speak for it.
      key={html}
      ref={frame}
      title="详情"
      srcDoc={html}
      sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
      referrerPolicy="no-referrer"
      allowFullScreen
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}
