import { observer } from 'mobx-react-lite';
import { type TextInputProps } from 'react-native';

import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppSwitch } from '../../components/base/AppSwitch';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { ChoiceRow, FormRow } from '../../components/forms/FormRow';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { ChipRow } from '../shared/ChipRow';
import { paperTypes, TouristType, type Tourist } from '../shared/tourist';
import { TravellerEditorModel } from './TravellerEditorModel';
import { TravellerSheets } from './TravellerSheets';

const editing = 2;

export const TravellerEditorScreen = defineScreen({
  params: { type: param.number(1), refresh: param.callback<() => void>(), item: param.record<Tourist>() },
  model: (context, { type, refresh, item }) => new TravellerEditorModel(context, type === editing ? item : undefined, refresh),
  view: ({ model }) => (
    <Page
      bar={
        <NavBar
          title="常用联系人"
          leftElment={<BarWord quiet title="取消" onPress={model.cancel} />}
          rightElment={<BarWord title="保存" onPress={() => void model.save()} />}
        />
      }
    >
      <KeyboardScroll>
        <Card flush>
          <TextRow model={model} field="name" label="中文姓名" hint="与证件名一致" maxLength={20} />
          <ChoiceRow label="证件类型" value={paperTypes[model.tourist.paperType - 1]} onPress={() => model.show('paper')} />
          <TextRow model={model} field="paperNum" label="证件号码" hint="必填" />
        </Card>
        {model.isForTravel ? <TravelPaper model={model} /> : null}
        <Person model={model} />
      </KeyboardScroll>
      <TravellerSheets model={model} />
      <LoadingView isShow={model.saving.busy} />
    </Page>
  ),
});

type Props = { model: TravellerEditorModel };
type TextField = 'name' | 'paperNum' | 'tel' | 'cardLssueAt' | 'firstName' | 'lastName';

const TextRow = observer(function TextRow({
  model,
  field,
  hint,
  ...input
}: Props & { field: TextField; label: string; hint: string } & TextInputProps) {
  return (
    <FormRow {...input} value={model.tourist[field]} placeholder={hint} onChangeText={(text) => model.set({ [field]: text })} />
  );
});

const TravelPaper = observer(function TravelPaper({ model }: Props) {
  const { psptEndDate, birthday } = model.tourist;
  return (
    <Card flush>
      <ChoiceRow label="证件有效期" value={psptEndDate} placeholder="证件有效期至" onPress={() => model.show('psptEndDate')} />
      <TextRow model={model} field="cardLssueAt" label="证件签发地" hint="请输入证件签发地" />
      <TextRow model={model} field="firstName" label="英文姓" hint="如中文名字为王芳，填写wang" autoCapitalize="none" />
      <TextRow model={model} field="lastName" label="英文名" hint="如中文名字为王芳，填写fang" autoCapitalize="none" />
      <ChoiceRow label="生日" value={birthday} placeholder="请选择您的出生日期" onPress={() => model.show('birthday')} />
    </Card>
  );
});

const sexes = [
  { value: 1, name: '男' },
  { value: 0, name: '女' },
];
const ages: { value: number; name: string }[] = [
  { value: TouristType.adult, name: '成人' },
  { value: TouristType.child, name: '儿童' },
];

const Person = observer(function Person({ model }: Props) {
  const { sex, touristType, isSelf } = model.tourist;
  return (
    <Card flush>
      <ChipRow label="性别" options={sexes} chosen={sex} onChoose={(one) => model.set({ sex: one })} />
      <ChipRow label="年龄段" options={ages} chosen={touristType} onChoose={(one) => model.set({ touristType: one })} />
      <TextRow model={model} field="tel" label="联系电话" hint="必填" keyboardType="phone-pad" maxLength={11} />
      <Row
        title="设置为本人"
        value={<AppSwitch accessibilityLabel="设置为本人" value={isSelf} onValueChange={(on) => model.set({ isSelf: on })} />}
      />
    </Card>
  );
});
