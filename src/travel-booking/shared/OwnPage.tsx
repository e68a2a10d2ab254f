import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';

import { FailedView, NoDataView } from '../../components/states/NoDataView';
import { useNavigator, useServices } from '../../core/screen/contexts';
import { loginFirst } from '../../core/screen/Source';

/** A booking, with its travellers, papers and stamps, is shown to the member who began it. Others find the way to their own. */
export const OwnPage = observer(function OwnPage({ children }: { children: ReactNode }) {
  const { appStore } = useServices();
  const navigator = useNavigator();
  const [owner, setOwner] = useState(appStore.id);
  if (owner === '' && appStore.isLogin) setOwner(appStore.id);
  if (String(appStore.id) === String(owner)) return children;
  return appStore.isLogin ? (
    <NoDataView text="请重新选择线路" buttonStyle={{ onPress: navigator.backToShell }} />
  ) : (
    <FailedView refusal={loginFirst} onRetry={() => navigator.push('login', {}, 'bottom')} />
  );
});
