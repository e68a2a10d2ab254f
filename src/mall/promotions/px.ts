import { width } from '../../components/kit/sizes';

/** These pages consist of pictures drawn for a screen of 750, and place things on them by the same measure. */
export const px = (size: number): number => (size * width) / 750;
