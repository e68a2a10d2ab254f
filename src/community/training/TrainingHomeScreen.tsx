/*
 * Draws the training landing page: a lesson list whose header holds a tappable banner and rows of
 * picture shortcuts. One model, made from the screen's context, feeds both the list and the
 * header, and taps go back to it through read and open. The header is an observer of its own, so
 * it can redraw when the banner or shortcuts change.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { corner, room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { LessonList } from './LessonList';
import { TrainingHomeModel } from './TrainingHomeModel';

export const TrainingHomeScreen = defineScreen({
  model: (context) => new TrainingHomeModel(context),
  view: ({ model }) => <LessonList title="培训课程" lessons={model.lessons} header={<Header model={model} />} />,
});

/**
 * The label follows shortcut.type, not the position in the row: type 1 is read out as 大咖风采
 * wherever it stands.
 */
const Header = observer(function Header({ model }: { model: TrainingHomeModel }) {
  const { banner, shortcuts } = model;
  return (
    <View style={styles.header}>
      {banner?.picture ? (
        <Touch accessibilityLabel="推荐课程" onPress={() => model.read(banner.aid)}>
          <Picture source={banner.picture} style={styles.banner} />
        </Touch>
      ) : null}
      <View style={styles.shortcuts}>
        {shortcuts.map((shortcut, index) => (
          <Touch
            key={index}
            accessibilityLabel={shortcutNames[shortcut.type]}
            style={styles.shortcut}
            onPress={() => model.open(shortcut)}
          >
            <Picture source={shortcut.picture} style={styles.icon} />
          </Touch>
        ))}
      </View>
    </View>
  );
});

/** The pictures carry their words; whoever cannot see them hears where each leads. */
const shortcutNames = ['热门课程', '大咖风采', '合伙人指南'];

/**
 * Three shortcuts of 32% fill 96% of a row and space-between spreads the other 4% as gaps; a
 * fourth wraps onto the next row.
 */
const styles = StyleSheet.create({
  header: { gap: room.m },
  banner: { width: '100%', aspectRatio: 1 / 0.28, borderRadius: corner.card },
  shortcuts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: room.s },
  shortcut: { width: '32%' },
  icon: { width: '100%', aspectRatio: 2, borderRadius: corner.inner },
});
