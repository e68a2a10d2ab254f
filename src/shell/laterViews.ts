/** What the frame does without in its first drawing. `later` decides when it is there. */
export { AboveScreens } from './AboveScreens';
export { FailedScreen } from './FailedScreen';
export { Guide } from './splash/Guide';
export { NavBar } from '../components/bars/NavBar';
export { VersionDialog } from './startUp/VersionDialog';
