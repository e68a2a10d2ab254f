import { AlertHost } from './AlertHost';
import { LoadingCover } from './LoadingCover';
import { Notices } from './Notices';
import { OtherApps } from './OtherApps';

/** What belongs to no screen and lies over all of them. */
export function AboveScreens() {
  return (
    <>
      <AlertHost />
      <LoadingCover />
      <Notices />
      <OtherApps />
    </>
  );
}
