import { BackHandler } from 'react-native';

/** Handlers run from the last one added to the first, until one has dealt with the press. */
export const backButton = {
  listen(handler: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
