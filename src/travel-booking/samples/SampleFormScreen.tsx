/*
 * Draws a fixed form for a traveller whose input goes nowhere. The text rows get neither a value
 * nor a handler, the chip rows remember their choice only while the screen is mounted, and the
 * button's handler is empty.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { ChipRow } from '../shared/ChipRow';

/**
 * Each row has a state of its own, so age group and sex are chosen independently.
 */
function Choice({ title, names }: { title: string; names: readonly string[] }) {
  // The first name is chosen from the start, 成人 for the age group; an empty list would give '' and
  // no chips.
  const [chosen, choose] = useState(names[0] ?? '');
  // A name is both value and label, so two equal names in a row would light up together.
  return <ChipRow label={title} options={names.map((name) => ({ value: name, name }))} chosen={chosen} onChoose={choose} />;
}

/** A form to look at: it keeps nothing. */
export const SampleFormScreen = defineScreen({
  view: () => (
    <Page title="出行人信息">
      <KeyboardScroll contentContainerStyle={styles.cards}>
        <Card flush>
          <FormRow label="姓名(中文)" placeholder="请输入姓名" maxLength={5} />
          <Choice title="年龄段" names={['成人', '儿童', '老人']} />
          <Choice title="性别" names={['男', '女']} />
          <FormRow label="手机号" placeholder="请输入手机号" keyboardType="phone-pad" maxLength={11} />
          <FormRow label="身份证号" placeholder="请输入身份证号" maxLength={18} />
        </Card>
      </KeyboardScroll>
      <PageFoot>
        <PrimaryButton title="添加" style={styles.button} onPress={() => undefined} />
      </PageFoot>
    </Page>
  ),
});

const styles = StyleSheet.create({
  cards: { paddingTop: room.m },
  button: { flex: 1 },
});
