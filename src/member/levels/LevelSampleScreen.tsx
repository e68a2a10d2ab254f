import { ScrollView, StyleSheet, View } from 'react-native';

import { LargeHeader } from '../../components/bars/LargeHeader';
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { AnimatedProgressBar } from '../../components/motion/AnimatedProgressBar';
import { LoadingView } from '../../components/states/LoadingView';
import { BaseUrl } from '../../core/api/hosts';
import { MemberLevelUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import { defineScreen } from '../../core/screen/defineScreen';

/** An example of a member's year; the figures are nobody's own. */
const figures = [
  ['累积收益', '¥666'],
  ['累积参加活动次数', '18次'],
  ['累积消费', '¥66666'],
  ['累积享受优惠', '¥666'],
  ['健步公益·累计捐款', '¥10'],
] as const;
const reached = 600;
const goal = 900;

export const LevelSampleScreen = defineScreen({
  // The example waits for the member's level, though it shows nothing of it.
  model: (context) => new Loader(context, { ask: (api) => api.get(BaseUrl + MemberLevelUrl), read: () => true, member: true }),
  view: ({ model }) => (
    <View style={styles.page}>
      <LargeHeader title="Quilo" caption="会员等级" />
      <View style={styles.page}>
        {model.state === 'loading' ? null : <Sample />}
        <LoadingView isShow={model.state === 'loading'} />
      </View>
    </View>
  ),
});

function Sample() {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Card>
        <AppText size="body">
          再累积<AppText tone="accentText">300Dovi币</AppText>·升级为<AppText tone="warning">黄金级</AppText>
        </AppText>
        <View style={styles.progress}>
          <AnimatedProgressBar width={width - 140} height={20} progress={reached} maxProgress={goal} />
          <AppText size="note" tone="hint">
            {`${reached}/${goal}`}
          </AppText>
        </View>
        <AppText size="note" tone="soft">
          当前会员等级
        </AppText>
        <AppText size="figure" tone="accentText">
          白银级
        </AppText>
      </Card>
      <Card flush>
        <Rows>
          {figures.map(([title, value]) => (
            <Row key={title} icon="star" title={`${title}:`} value={<AppText tone="warning">{value}</AppText>} />
          ))}
        </Rows>
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  content: { paddingVertical: room.m },
  progress: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: room.m },
});
