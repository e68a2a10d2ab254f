/*
 * Shows the outcome of one draw: a picture, a title, the winners on a moving board, and below them
 * the ways on to the member's own codes and to the rules. The type from the params chooses what is
 * loaded and is kept in the model, because the title and the links need it again. The loader's
 * reply supplies the rest.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { LoadFrame } from '../../components/states/LoadFrame';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { AutoScrollBoard } from './AutoScrollBoard';
import { drawName, drawResults } from './consumerDraws';

/** Who won in one of the draws. */
export const DrawResultsScreen = defineScreen({
  params: { type: param.text() },
  model: (context, { type }) => {
    const results = drawResults(context, type);
    return { type, results, start: () => void results.load() };
  },
  // An empty picture address leaves the image out altogether. An empty list of winners shows a
  // line of text instead of the board, in a box of the same height, so the buttons below stand in
  // the same place either way.
  view: ({ model: { type, results } }) => (
    <LoadFrame loader={results} title={`${drawName(type)}消费抽奖码`}>
      {({ picture, title, winners }) => (
        <Scroll flush>
          {picture ? <AutoHeightImage source={picture} usual={0.464} style={styles.picture} /> : null}
          <AppText size="title" style={styles.title}>
            {title}
          </AppText>
          <Card>
            {winners.length > 0 ? (
              <AutoScrollBoard
                rows={winners}
                rowHeight={rowHeight}
                visible={4}
                renderRow={(winner) => <Winner cells={winner} />}
              />
            ) : (
              <View style={styles.none}>
                <AppText size="body" tone="hint">
                  暂未开奖
                </AppText>
              </View>
            )}
          </Card>
          <Ways type={type} />
        </Scroll>
      )}
    </LoadFrame>
  ),
});

/**
 * Each winner comes as three texts in a fixed order, and the index picks the alignment: the first
 * goes left, the second centre, the third right. Equal widths keep the columns in line from row to
 * row. A fourth cell would get no alignment of its own.
 */
const Winner = ({ cells }: { cells: readonly string[] }) => (
  <View style={styles.winner}>
    {cells.map((cell, index) => (
      <AppText
        key={index}
        size="note"
        numberOfLines={1}
        style={[styles.cell, { textAlign: (['left', 'center', 'right'] as const)[index] }]}
      >
        {cell}
      </AppText>
    ))}
  </View>
);

/**
 * Both links carry the type along, so the screens they open can tell which draw was being looked
 * at.
 */
function Ways({ type }: { type: string }) {
  const navigator = useNavigator();
  return (
    <View style={styles.ways}>
      <PrimaryButton title={`我的${drawName(type)}消费抽奖码`} onPress={() => navigator.push('ParticipateListPage', { type })} />
      <Touch hitSlop={12} onPress={() => navigator.push('ParticipatePage', { type })}>
        <AppText size="note" tone="accentText">
          规则说明
        </AppText>
      </Touch>
    </View>
  );
}

/**
 * Shared by the board and the empty box: 4 rows of 38 make both 152 high. The 4 is written out in
 * both places and has to stay the same.
 */
const rowHeight = 38;

const styles = StyleSheet.create({
  picture: { width },
  title: { marginVertical: room.l, textAlign: 'center' },
  none: { height: rowHeight * 4, alignItems: 'center', justifyContent: 'center' },
  winner: { flexDirection: 'row' },
  cell: { flex: 1 },
  ways: { marginVertical: room.xl, alignItems: 'center', gap: room.l },
});
