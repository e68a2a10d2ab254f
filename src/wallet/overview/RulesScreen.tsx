/*
 * Fetches the commission rules as HTML text and shows them in a scrolling page, with `LoadFrame`
 * standing between the loader and the content.
 */
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { ServerHtml } from '../../components/html/ServerHtml';
import { color, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrl } from '../../core/api/hosts';
import { bunusDocument } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asText } from '../../core/util/read';

export const RulesScreen = defineScreen({
  model: (context) =>
    new Loader(context, {
      ask: (api) => api.get(BaseUrl + bunusDocument),
      // The text is taken from `document` at the top level of the reply, not from inside `data` as
      // the other overview request does.
      read: ({ document }) => asText(document),
      member: true,
    }),
  // The inner function gets what `read` returned, so `html` is already plain text by the time it
  // reaches `ServerHtml`.
  view: ({ model }) => (
    <LoadFrame loader={model} title="佣金说明" backgroundColor={color.card}>
      {(html) => (
        <Scroll contentContainerStyle={styles.page}>
          <ServerHtml html={html} />
        </Scroll>
      )}
    </LoadFrame>
  ),
});

const styles = StyleSheet.create({ page: { padding: room.m } });
