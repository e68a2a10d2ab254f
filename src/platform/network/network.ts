import NetInfo from '@react-native-community/netinfo';

export function onConnectionChange(handler: (connected: boolean) => void): () => void {
  let first = true;
  return NetInfo.addEventListener((state) => {
    // The subscription begins with the present state, which is no change.
    if (!first) handler(state.isConnected !== false);
    first = false;
  });
}

export async function isConnected(): Promise<boolean> {
  return (await NetInfo.fetch()).isConnected !== false;
}
