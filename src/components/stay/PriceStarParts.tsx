import { toggled } from '../filters/Filters';
import { MenuPart } from '../filters/ConfirmMenu';
import { Chips } from '../forms/Chips';
import { bandOf, priceBands, starCodes, starLevels, type PriceStars } from './priceStars';

type Props = { marked: PriceStars; onMark: (part: Partial<PriceStars>) => void };

/** Price, one band, and stars, several: for the menu of a hotel list or a sheet. */
export function PriceStarParts({ marked, onMark }: Props) {
  const band = bandOf(marked);
  const stars = starCodes(marked);
  return (
    <>
      <MenuPart title="价格" note="(单选)">
        <Chips
          columns={3}
          options={priceBands.map(({ title }, index) => ({ value: index, name: title }))}
          isChosen={(index) => priceBands[index] === band}
          onPress={(index) => {
            const { lowRate, highRate } = priceBands[index]!;
            onMark({ lowRate, highRate });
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
