import { NavBar } from '../../components/bars/NavBar';
import { defineScreen } from '../../core/screen/defineScreen';

/** Old links lead here; it has nothing to say but the way back. */
export const BoughtCardScreen = defineScreen({ view: () => <NavBar /> });
