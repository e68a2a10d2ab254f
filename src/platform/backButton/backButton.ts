import { BackHandler } from 'react-native';

/** Handlers run from the last one added to the first, until one has dealt with the press. */
export const backButton = {
  listen(handler: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  /** For what lies over the screens. In the browser the Escape key closes it as well. */
  listenOver(handler: () => boolean): () => void {
    return backButton.listen(handler);
  },
};
