/*
 * Asks for home, marital status, education and the contacts, and stores them in the application
 * passed along from the page before. Choices are kept as codes that count from 1, and `Choice`
 * converts between code and name. `LaterPage` supplies the model: it checks these fields and leads
 * on, or leads back if no application came along.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { ChoiceSheet } from '../../components/filters/ChoiceSheet';
import { Chips } from '../../components/forms/Chips';
import { ChoiceRow, FormRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { contactKinds, educations, marriages, type Application } from './Application';
import { personalChecks } from './checks';
import { Field } from './Field';
import { LaterPage } from './LaterPage';
import { WizardPage } from './WizardPage';

export const PersonalScreen = defineScreen({
  params: { man: param.record<Application>() },
  model: (context, { man }) => new LaterPage(context, man, { checks: personalChecks, page: 'DUVAFifth' }),
  // `next` is taken off the model and called on its own, so it must stay bound to it. The chips
  // store the index plus one: 未婚 is 1, 已婚 2, 其他 3.
  view: ({ model: { application, next } }) => (
    <WizardPage next={{ onPress: next }}>
      <Card flush title="个人信息">
        <Field of={application} field="homeCity" label="住宅城市" />
        <Field of={application} field="homeAddress" label="住宅地址" />
        <Field of={application} field="email" label="电子邮箱" />
        <View style={styles.row}>
          <AppText size="body" style={styles.label}>
            婚姻状况
          </AppText>
          <Chips
            options={marriages.map((name, index) => ({ value: index + 1, name }))}
            isChosen={(value) => value === application.form.marriage}
            onPress={(marriage) => application.fill({ marriage })}
          />
        </View>
        <Choice
          label="教育程度"
          title="教育程度"
          options={educations}
          chosen={application.form.edu}
          onPick={(edu) => application.fill({ edu })}
        />
      </Card>
      {contactKinds.map(({ name }, index) => (
        <ContactCard key={name} application={application} index={index} />
      ))}
    </WizardPage>
  ),
});

/**
 * Observes the form itself, because its props, the same record and index, don't change when a
 * contact is filled in.
 */
const ContactCard = observer(function ContactCard({ application, index }: { application: Application; index: number }) {
  const { name: kind, relations } = contactKinds[index]!;
  // The `!` holds because the blank `linkman` list is built from `contactKinds`, with one entry
  // per kind in the same order. Keep the two in step.
  const { name, mobile, relation } = application.form.linkman[index]!;
  return (
    <Card flush title={index === 0 ? `联系人信息 · ${kind}` : kind}>
      <FormRow
        label="姓名"
        placeholder="姓名"
        value={name}
        onChangeText={(text) => application.fillContact(index, { name: text })}
      />
      <FormRow
        label="手机号"
        placeholder="手机号"
        value={mobile}
        onChangeText={(text) => application.fillContact(index, { mobile: text })}
      />
      <Choice
        label="关系"
        title={`${kind}关系`}
        options={relations}
        chosen={relation}
        onPick={(picked) => application.fillContact(index, { relation: picked })}
      />
    </Card>
  );
});

type ChoiceProps = {
  label: string;
  title: string;
  /**
   * The names must differ from each other, since a picked name is turned back into its position.
   */
  options: readonly string[];
  /** Counted from 1. */
  chosen: number;
  /**
   * Gets the new code, also counted from 1.
   */
  onPick: (code: number) => void;
};

function Choice({ label, title, options, chosen, onPick }: ChoiceProps) {
  // Kept per choice, so opening one sheet leaves the others closed.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Code 0 looks up index -1, which gives undefined, so the row shows 请选择 until a relation is
  // picked.
  const chosenName = options[chosen - 1];
  return (
    <>
      <ChoiceRow label={label} placeholder="请选择" value={chosenName} onPress={() => setOpen(true)} />
      <ChoiceSheet
        visible={isOpen}
        title={title}
        options={options}
        nameOf={(name) => name}
        isChosen={(name) => name === chosenName}
        onPick={(name) => {
          // Picking 兄弟姐妹, at index 2, hands over 3. The pick is stored at once, which is why the
          // confirm button has nothing to do but close.
          onPick(options.indexOf(name) + 1);
          close();
        }}
        onClose={close}
        confirm={{ title: '确定', onPress: close }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: room.l },
  label: { width: 88 },
});
