import { Picture } from '../../components/base/Picture';
import { fill } from '../../components/kit/fill';

/** Takes over from the phone's own launch screen. */
export const LaunchPicture = ({ ofEdition }: { ofEdition: () => number }) => <Picture source={ofEdition()} style={fill} />;
