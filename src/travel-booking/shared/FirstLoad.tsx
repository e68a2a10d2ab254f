import { observer } from 'mobx-react-lite';
import { useState, type ReactElement } from 'react';

import { LoadingView } from '../../components/states/LoadingView';
import type { Loader } from '../../core/screen/Loader';

type Props = { loader: Pick<Loader<unknown>, 'state'>; children: ReactElement };

/** A form that waits for an answer, but not for a second one: it stays open under who is typing when the line comes back. */
export const FirstLoad = observer(function FirstLoad({ loader: { state }, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen && state !== 'loading') setOpen(true);
  return isOpen ? children : <LoadingView isShow />;
});
