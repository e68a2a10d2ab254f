/*
 * Lays out eight prize cells around a draw button and lights the one the model's light stands on.
 * A tap on the button starts the draw in the model; the wheel keeps no state of its own and
 * follows the light and the chances as they change.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fixPt } from '../../components/kit/sizes';
import { color, corner } from '../../components/kit/theme';
import type { LotteryModel } from './LotteryModel';
import type { Grid } from './prizeGrid';

/** Cells by their number, as they stand; 0 is the button. */
const places = [1, 2, 3, 8, 0, 4, 7, 6, 5];

/** Eight prizes around the button that draws. */
export const PrizeWheel = observer(function PrizeWheel({ model, grid }: { model: LotteryModel; grid: Grid }) {
  // The cells wrap after three, giving the rows 1 2 3, 8 0 4 and 7 6 5. Counting from 1 to 8 thus
  // runs clockwise round the button, which is the path of the light. Cell 1 takes the first prize
  // of the grid, hence the minus one.
  return (
    <View style={styles.wheel}>
      <Picture source={grid.frame} placeholder={null} contentFit="fill" style={fill} />
      <View style={styles.cells}>
        {places.map((place) =>
          place === 0 ? (
            <DrawButton key={place} model={model} picture={grid.drawButton} />
          ) : (
            <Cell key={place} isLit={model.light.cell === place} {...grid.cells[place - 1]} />
          ),
        )}
      </View>
    </View>
  );
});

/**
 * Partial because the grid may hold fewer than eight prizes. Such a cell keeps its place without
 * name or picture, so the ring does not shift.
 */
function Cell({ name, picture, isLit }: Partial<Grid['cells'][number]> & { isLit: boolean }) {
  return (
    <View style={[styles.cell, isLit && styles.lit]}>
      <Picture source={picture} placeholder={null} style={styles.picture} />
      <AppText size="mini" tone={isLit ? 'white' : 'text'} bold={isLit} numberOfLines={1}>
        {name}
      </AppText>
    </View>
  );
}

/**
 * An observer of its own, so the steps of the light do not redraw it and a new count does not
 * redraw the cells.
 */
const DrawButton = observer(function DrawButton({ model, picture }: { model: LotteryModel; picture: string }) {
  const left = model.chances.value?.left;
  // Unknown chances give no words, while a known 0 is shown as 0次机会.
  const words = left === undefined ? '' : `${left}次机会`;
  return (
    <Touch accessibilityLabel={`抽奖 ${words}`} style={[styles.cell, styles.draw]} onPress={() => void model.draw()}>
      <Picture source={picture} placeholder={null} contentFit="fill" style={fill} />
      <AppText size="note" tone="onGold" bold>
        {words}
      </AppText>
    </Touch>
  );
});

const gap = fixPt(6);

/**
 * The sizes fit exactly: 355 less two paddings of 17 is 321, the same as three cells of 103 and
 * two gaps of 6. In height, 298 less 34 is 264, or three times 84 plus 12. A change to one number
 * needs the others changed too.
 */
const styles = StyleSheet.create({
  wheel: { width: fixPt(355), height: fixPt(298), marginTop: fixPt(-8), alignSelf: 'center', padding: fixPt(17) },
  // The spare point keeps rounding from pushing the third cell onto the next row.
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap, marginRight: -1 },
  cell: {
    width: fixPt(103),
    height: fixPt(84),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner.inner,
    backgroundColor: color.tint,
  },
  lit: { backgroundColor: color.buy },
  picture: { width: fixPt(60), height: fixPt(60) },
  draw: { justifyContent: 'flex-end', paddingBottom: fixPt(13), backgroundColor: color.gold },
});
