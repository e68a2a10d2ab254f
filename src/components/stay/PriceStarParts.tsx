import { toggled } from '../filters/Filters';
import { MenuPart } from '../filters/ConfirmMenu';
import { Chips } from '../forms/Chips';
import { priceBands, starLevels, type PriceStars } from './priceStars';

type Props = { marked: PriceStars; onMark: (part: Partial<PriceStars>) => void };

/** Price, one band, and stars, several: for the menu of a hotel list or a sheet. */
export function PriceStarParts({ marked, onMark }: Props) {
  const stars = marked.starRate.split(',').filter(Boolean);
  return (
    <>
      <MenuPart title="价格" note="(单选)">
        <Chips
          columns={3}
          options={priceBands.map(({ title }) => ({ value: title, name: title }))}
          isChosen={(title) =>
            title ===
            priceBands.find(({ lowRate, highRate }) => lowRate === marked.lowRate && highRate === marked.highRate)?.title
          }
          onPress={(title) => {
            const band = priceBands.find((known) => known.title === title);
            if (band) onMark({ lowRate: band.lowRate, highRate: band.highRate });
          }}
        />
      </MenuPart>
      <MenuPart title="星级" note="(可多选)">
        <Chips
          columns={3}
          options={starLevels}
          isChosen={(code) => (code ? stars.includes(code) : stars.length === 0)}
          onPress={(code) => onMark({ starRate: code ? (toggled(stars, code) ?? stars).join(',') : '' })}
        />
      </MenuPart>
    </>
  );
}
