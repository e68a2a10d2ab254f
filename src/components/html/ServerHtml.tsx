import { useMemo, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { HtmlFrame } from '../../platform/htmlFrame/HtmlFrame';
import { pageAround, readHeight } from './page';

type Props = {
  html: string;
  /** Lets the content's own scripts run, still without reach into the app. */
  scripts?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** HTML from outside, as high as its content. */
export function ServerHtml({ html, scripts = false, style }: Props) {
  const page = useMemo(() => pageAround(html, scripts), [html, scripts]);
  const [height, setHeight] = useState(1);
  return (
    <View style={[{ height }, style]}>
      <HtmlFrame html={page} onMessage={(message) => setHeight((old) => readHeight(message) ?? old)} />
    </View>
  );
}
