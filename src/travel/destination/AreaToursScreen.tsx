/*
 * Lists tours page by page from a web address given as a param, under the given name as title.
 */
import { Page } from '../../components/bars/Page';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asWebAddress } from '../../core/util/read';
import { aroundPage, mainTours } from '../shared/tourPager';
import { WideTourList } from '../shared/WideTourList';

export const AreaToursScreen = defineScreen({
  params: { url: param.text(), name: param.text() },
  model: (context, { url, name }) => {
    const address = asWebAddress(url);
    const { preUrl, sufUrl } = aroundPage(address ?? '');
    const tours = mainTours(context, (page) => preUrl + page + sufUrl);
    // With no usable address start loads nothing, so the pager is put by hand into the state of a
    // finished list instead of waiting for a first page.
    if (!address) Object.assign(tours, { state: 'ready', hasMore: false });
    return { name, tours, start: () => void (address && tours.load()) };
  },
  view: ({ model }) => (
    <Page title={model.name}>
      <WideTourList pager={model.tours} />
    </Page>
  ),
});
