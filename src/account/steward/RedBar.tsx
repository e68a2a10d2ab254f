/*
 * Draws an `ActionBar` in the theme's `buy` colour with a white title; the border shares that
 * colour, so no line shows.
 */
import { ActionBar } from '../../components/bars/ActionBar';
import { color } from '../../components/kit/theme';

const red = color.buy;

export function RedBar({ title }: { title: string }) {
  return <ActionBar title={title} titleColor={color.white} backgroundColor={red} borderBottomColor={red} />;
}
