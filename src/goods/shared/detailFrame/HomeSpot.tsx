import { FootSpot } from '../../../components/bars/PageFoot';
import { useNavigator, useServices } from '../../../core/screen/contexts';

/** From the foot of a goods page to the mall's home. */
export function HomeSpot() {
  const navigator = useNavigator();
  const { events } = useServices();
  const goHome = () => {
    events.emit('switchNavBar_0');
    navigator.backToShell();
  };
  return <FootSpot icon="house" title="首页" onPress={goHome} />;
}
