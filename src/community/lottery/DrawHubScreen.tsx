/*
 * Offers the two shopping draws as pictures under a banner, with a button to the rules below. The
 * loader fetches the three picture addresses, and the frame hands them to the hub once they are
 * there. A tap on a picture opens that draw by its number.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { corner, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { drawHub, drawName } from './consumerDraws';

/** The draws that members take part in by shopping. */
export const DrawHubScreen = defineScreen({
  model: drawHub,
  view: ({ model }) => (
    <LoadFrame loader={model} title="我的消费抽奖码">
      {(pictures) => <Hub {...pictures} />}
    </LoadFrame>
  ),
});

/**
 * The order of the two pictures carries meaning, because the type is the index plus one: daily is
 * 1 and weekly is 2. Swapping them would open the wrong draw and give it the wrong label. The
 * label needs the number as text, since drawName compares with the string '1'.
 */
function Hub({ banner, daily, weekly }: { banner: string; daily: string; weekly: string }) {
  const navigator = useNavigator();
  return (
    <Scroll flush>
      <Picture source={banner} style={styles.banner} />
      <View style={styles.draws}>
        {([daily, weekly] as const).map((picture, index) => (
          <Touch
            key={index}
            accessibilityLabel={drawName(String(index + 1))}
            style={styles.draw}
            onPress={() => navigator.push('lotteryLaugh', { type: index + 1 })}
          >
            <Picture source={picture} style={styles.picture} />
          </Touch>
        ))}
      </View>
      <PrimaryButton title="参与流程" style={styles.rules} onPress={() => navigator.push('ParticipatePage')} />
    </Scroll>
  );
}

/**
 * The aspect ratios fix the heights of the pictures from their widths, so the layout does not wait
 * for the files.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 375 / 175 },
  draws: { marginVertical: room.m, marginHorizontal: room.m, flexDirection: 'row', gap: room.m },
  draw: { flex: 1 },
  picture: { width: '100%', aspectRatio: 165 / 95, borderRadius: corner.inner },
  rules: { marginHorizontal: room.m },
});
