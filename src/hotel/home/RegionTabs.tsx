/*
 * Shows the three hotel regions as tabs; the labels stand in region order, so a tapped index is
 * the Region.
 */
import { CardTabs } from '../../components/tabs/CardTabs';
import type { Region } from '../shared/hotelCity';

type Props = { selected: Region; onSelect: (region: Region) => void };

/** In the order of their numbers. */
const labels = ['国内酒店', '港澳台', '国际酒店'];

export function RegionTabs({ selected, onSelect }: Props) {
  return <CardTabs labels={labels} active={selected} onPress={(index) => onSelect(index as Region)} />;
}
