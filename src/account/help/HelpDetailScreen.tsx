import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { HelpDetailModel, type Verdict } from './HelpDetailModel';

const buttons = {
  useful: {
    label: '有用',
    before: () => require('../../resource/imgs/userCenter/help/like1.png') as number,
    chosen: () => require('../../resource/imgs/userCenter/help/like.png') as number,
  },
  useless: {
    label: '无用',
    before: () => require('../../resource/imgs/userCenter/help/dislike1.png') as number,
    chosen: () => require('../../resource/imgs/userCenter/help/dislike.png') as number,
  },
};

export const HelpDetailScreen = defineScreen({
  params: { id: param.text('0') },
  model: (context, { id }) => new HelpDetailModel(context, id),
  view: ({ model }) => (
    <LoadFrame loader={model.answer} title="问题详情" backgroundColor={color.card}>
      {({ question, title, content }) => (
        <ScrollView contentContainerStyle={styles.page}>
          <AppText style={styles.question}>问：{question}</AppText>
          <AppText style={styles.title}>答：{title}</AppText>
          <AppText style={styles.content}>{content}</AppText>
          <AppText style={styles.ask}>以上内容是否解决了您的问题呢？</AppText>
          <View style={styles.buttons}>
            <VerdictButton model={model} verdict="useful" />
            <VerdictButton model={model} verdict="useless" />
          </View>
        </ScrollView>
      )}
    </LoadFrame>
  ),
});

const VerdictButton = observer(function VerdictButton({ model, verdict }: { model: HelpDetailModel; verdict: Verdict }) {
  const { label, before, chosen } = buttons[verdict];
  const isChosen = model.verdict === verdict;
  return (
    <Touch
      style={[styles.button, isChosen && styles.chosen]}
      aria-selected={isChosen}
      onPress={() => model.judge(verdict)}
    >
      <Picture source={isChosen ? chosen() : before()} style={styles.icon} />
      <AppText style={styles.label}>{label}</AppText>
    </Touch>
  );
});

const styles = StyleSheet.create({
  page: { padding: 20 },
  question: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: color.text },
  title: { fontSize: 16, lineHeight: 24, color: color.text, marginTop: 20 },
  content: { fontSize: 14, lineHeight: 22, color: color.hint, marginTop: 8 },
  ask: { fontSize: 14, color: color.soft, textAlign: 'center', marginTop: 48 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginTop: 20 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 22,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: color.line,
  },
  chosen: { borderColor: color.accentText },
  icon: { width: 20, height: 20 },
  label: { fontSize: 14, color: color.text },
});
