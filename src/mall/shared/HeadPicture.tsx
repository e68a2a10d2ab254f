import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';

/** The picture above a list, as wide as the screen; its room is there before it has come. */
export function HeadPicture({ source, ratio }: { source: string; ratio: number }) {
  if (!source) return null;
  return <Picture source={source} style={[styles.picture, { height: Math.round(width * ratio) }]} />;
}

const styles = StyleSheet.create({ picture: { width, marginBottom: room.xs } });
