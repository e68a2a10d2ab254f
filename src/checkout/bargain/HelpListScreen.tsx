/*
 * Lists, page by page, the friends who helped to cut a price. The route's `id` and `type` go into
 * the query, and a `Pager` reads the answers into help records, which `CardList` draws as rows.
 */
import { View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { ShopBaseUrl } from '../../core/api/hosts';
import { BargainRecodeListURL } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import { asRecords } from '../../core/util/read';
import { readHelp } from '../../goods/shared/helpRecord';
import { HelpRecordRow } from '../../goods/shared/HelpRecordRow';

/** Every friend who helped: `type` 1 in a whole sale, 2 in one bargain. */
export const HelpListScreen = defineScreen({
  params: { id: param.text(), type: param.number(1) },
  // `pages.inQuery` supplies the asking part of the pager's options; `rows` and `renews` are added
  // after the spread, so they win over keys of the same name.
  model: (context, { id, type }) =>
    new Pager(context, {
      ...pages.inQuery(ShopBaseUrl + BargainRecodeListURL, { type, id }),
      // The records are read from `data` itself, not from a field inside it.
      rows: ({ data }) => asRecords(data).map(readHelp),
      renews: true,
    }),
  view: ({ model }) => (
    <View style={{ flex: 1, backgroundColor: color.page }}>
      <NavBar title="砍价记录" />
      <CardList pager={model} renderRow={(help) => <HelpRecordRow help={help} />} />
    </View>
  ),
});
