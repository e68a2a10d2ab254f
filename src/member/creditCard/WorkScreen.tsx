/*
 * Asks for the applicant's employer, office phone and years of work, and writes them into the
 * application handed over by the page before. The model is a `LaterPage`, which holds back the
 * next page until `workChecks` finds no fault.
 */
import { StyleSheet } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { room, type } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { Application } from './Application';
import { workChecks } from './checks';
import { Field } from './Field';
import { LaterPage } from './LaterPage';
import { WizardPage } from './WizardPage';

export const WorkScreen = defineScreen({
  params: { man: param.record<Application>() },
  // `man` may be undefined. `LaterPage` then works on a blank record, so the view has something to
  // draw until its `start` leads back.
  model: (context, { man }) => new LaterPage(context, man, { checks: workChecks, page: 'DUVAFourth' }),
  // The office phone fills two texts from one row: `Field` handles `areaCode`, and the input in
  // its trailing slot writes `companyPhone` itself. They are stored apart, without the dash shown
  // between them.
  view: ({ model: { application, next } }) => (
    <WizardPage next={{ onPress: next }}>
      <Card flush title="工作信息">
        <Field of={application} field="companyTitle" label="单位名称" />
        <Field of={application} field="companyCity" label="单位城市" />
        <Field of={application} field="companyAddress" label="单位地址" />
        <Field
          of={application}
          field="areaCode"
          label="单位电话"
          placeholder="区号"
          keyboardType="number-pad"
          trailing={
            <>
              <AppText tone="mark">-</AppText>
              <AppInput
                accessibilityLabel="座机"
                placeholder="座机"
                keyboardType="number-pad"
                style={styles.number}
                value={application.form.companyPhone}
                onChangeText={(text) => application.fill({ companyPhone: text })}
              />
            </>
          }
        />
        <Field of={application} field="companyBranchPhone" label="分机" placeholder="分机（选填）" keyboardType="number-pad" />
        <Field
          of={application}
          field="workYear"
          label="工作年限"
          placeholder="..."
          keyboardType="number-pad"
          trailing={<AppText size="body">年</AppText>}
        />
      </Card>
    </WizardPage>
  ),
});

/**
 * `type` here is the theme's set of text styles. `body` is spread in so that the bare input gets
 * the body text style.
 */
const styles = StyleSheet.create({ number: { ...type.body, flex: 2, paddingLeft: room.s } });
