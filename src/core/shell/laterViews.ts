/** What the frame does without in its first drawing. `later` decides when it is there. */
export { AboveScreens } from './AboveScreens';
export { FailedScreen } from './FailedScreen';
export { PendingScreen } from './pending/PendingScreen';
export { Guide } from './splash/Guide';
export { VersionDialog } from './startUp/VersionDialog';
