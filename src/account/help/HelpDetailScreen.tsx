/*
 * Shows one question with its answer and lets the reader say whether it helped. The id from the
 * route goes into the model, whose loader drives the frame, and the text is drawn once the frame
 * hands over a loaded answer. Both buttons share that model: a press goes to judge, and the
 * verdict it keeps decides which button looks chosen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room, type } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { HelpDetailModel, type Verdict } from './HelpDetailModel';

/**
 * Keyed by Verdict, so a new verdict needs an entry here before VerdictButton can look it up. The
 * const assertion keeps the icon names as literals instead of widening them to string.
 */
const buttons = {
  useful: { label: '有用', icon: 'thumbs-up' },
  useless: { label: '无用', icon: 'thumbs-down' },
} as const;

export const HelpDetailScreen = defineScreen({
  params: { id: param.text('0') },
  model: (context, { id }) => new HelpDetailModel(context, id),
  view: ({ model }) => (
    <LoadFrame loader={model.answer} title="问题详情" backgroundColor={color.card}>
      {({ question, title, content }) => (
        <Scroll contentContainerStyle={styles.page}>
          <AppText style={styles.question}>问：{question}</AppText>
          <AppText style={styles.title}>答：{title}</AppText>
          <AppText style={styles.content}>{content}</AppText>
          <AppText style={styles.ask}>以上内容是否解决了您的问题呢？</AppText>
          <View style={styles.buttons}>
            <VerdictButton model={model} verdict="useful" />
            <VerdictButton model={model} verdict="useless" />
          </View>
        </Scroll>
      )}
    </LoadFrame>
  ),
});

/**
 * An observer of its own, because it reads model.verdict itself and must redraw when that changes.
 * Both buttons stay pressable after a choice, but judge ignores the second press, so the highlight
 * does not move.
 */
const VerdictButton = observer(function VerdictButton({ model, verdict }: { model: HelpDetailModel; verdict: Verdict }) {
  const { label, icon } = buttons[verdict];
  const isChosen = model.verdict === verdict;
  return (
    <Touch style={[styles.button, isChosen && styles.chosen]} aria-selected={isChosen} onPress={() => model.judge(verdict)}>
      <Icon name={icon} tone={isChosen ? 'accent' : 'hint'} />
      <AppText size="note">{label}</AppText>
    </Touch>
  );
});

/**
 * Every button has a border one unit wide from the start; being chosen changes only its colour, so
 * nothing shifts on a press.
 */
const styles = StyleSheet.create({
  page: { padding: room.l },
  question: { ...type.title, color: color.text },
  title: { ...type.body, color: color.text, marginTop: room.l },
  content: { ...type.body, color: color.soft, marginTop: room.s },
  ask: { ...type.note, color: color.soft, textAlign: 'center', marginTop: 48 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginTop: 20 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 22,
    height: 44,
    borderRadius: corner.round,
    borderWidth: 1,
    borderColor: color.line,
  },
  chosen: { borderColor: color.accentText },
});
