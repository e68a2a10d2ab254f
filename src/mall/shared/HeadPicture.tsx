import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';

type Props = {
  /** Empty: there is none. Unknown yet: its room is kept. */ source: string | undefined;
  ratio: number;
  onLoad?: () => void;
};

/** The picture above a list, as wide as the screen; its room is there before it has come. */
export function HeadPicture({ source, ratio, onLoad }: Props) {
  if (source === '') return null;
  return <Picture source={source} onLoad={onLoad} style={[styles.picture, { height: Math.round(width * ratio) }]} />;
}

const styles = StyleSheet.create({ picture: { width, marginBottom: room.xs } });
