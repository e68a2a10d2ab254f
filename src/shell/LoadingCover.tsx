import { observer } from 'mobx-react-lite';

import { LoadingView } from '../components/states/LoadingView';
import { useServices } from '../core/screen/contexts';

export const LoadingCover = observer(function LoadingCover() {
  return <LoadingView isShow={useServices().loading.vurarLoading} />;
});
