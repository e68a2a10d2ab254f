import NetInfo from '@react-native-community/netinfo';

let isSetUp = false;

/** Without its own requests to a foreign address, whose outcome nobody reads. */
function netInfo(): typeof NetInfo {
  if (!isSetUp) NetInfo.configure({ reachabilityShouldRun: () => false });
  isSetUp = true;
  return NetInfo;
}

export function onConnectionChange(handler: (connected: boolean) => void): () => void {
  let first = true;
  return netInfo().addEventListener((state) => {
    // The subscription begins with the present state, which is no change.
    if (!first) handler(state.isConnected !== false);
    first = false;
  });
}

export async function isConnected(): Promise<boolean> {
  return (await netInfo().fetch()).isConnected !== false;
}
