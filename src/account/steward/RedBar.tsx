import { ActionBar } from '../../components/bars/ActionBar';
import { colors } from '../../components/kit/colors';

const red = colors.backgroundE74435;

export function RedBar({ title }: { title: string }) {
  return <ActionBar title={title} titleColor={colors.white} backgroundColor={red} borderBottomColor={red} />;
}
