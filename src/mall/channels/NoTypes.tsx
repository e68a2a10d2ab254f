import { NoDataView } from '../../components/states/NoDataView';
import type { Loader } from '../../core/screen/Loader';

/** In place of the types of a channel that has none now; the tap asks again. */
export function NoTypes({ loader }: { loader: Pick<Loader<unknown>, 'load' | 'reset'> }) {
  const askAgain = () => {
    loader.reset();
    void loader.load();
  };
  return <NoDataView buttonStyle={{ title: '点击刷新', onPress: askAgain }} />;
}
