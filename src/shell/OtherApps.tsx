import { useEffect } from 'react';

import { connectWeChat } from '../components/share/connectWeChat';
import { StandInBox } from '../platform/standInBox/StandInBox';
import { useServices } from '../core/screen/contexts';

/** The apps beside this one: WeChat's results, and what stands in for them in a browser. */
export function OtherApps() {
  const { events } = useServices();
  useEffect(() => connectWeChat(events), [events]);
  return <StandInBox />;
}
