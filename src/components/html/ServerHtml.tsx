import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { HtmlFrame } from '../../platform/htmlFrame/HtmlFrame';
import { hasLeft, pageAround, readHeight } from './page';

type Props = {
  html: string;
  /** Lets the content's own scripts run, still without reach into the app. */
  scripts?: boolean;
};

/** HTML from outside, as high as its content. */
export function ServerHtml({ html, scripts = false }: Props) {
  /** Content whose scripts led away from the page shows without them. */
  const [strayed, setStrayed] = useState('');
  const page = useMemo(() => pageAround(html, scripts && strayed !== html), [html, scripts, strayed]);
  const [height, setHeight] = useState(1);
  const hear = (message: unknown) => {
    if (message === hasLeft) setStrayed(html);
    else setHeight((old) => readHeight(message) ?? old);
  };
  return (
    <View style={{ height }}>
      <HtmlFrame html={page} onMessage={hear} />
    </View>
  );
}
