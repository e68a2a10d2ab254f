import { observer } from 'mobx-react-lite';

import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { ChoiceRow } from '../../../components/forms/FormRow';
import { AddressSheet } from '../../../components/regions/AddressSheet';
import { Hint, pageStyles } from './editorParts';
import type { RegionEditor } from './RegionEditor';

export const RegionPage = observer(function RegionPage({ model }: { model: RegionEditor }) {
  return (
    <KeyboardScroll>
      <Card flush>
        <ChoiceRow value={model.text} placeholder="选择地区" onPress={() => model.show(true)} />
      </Card>
      <Hint>请选择您所在地区,请确保正确</Hint>
      <PrimaryButton title="保存" busy={model.exit.busy} style={pageStyles.button} onPress={() => void model.save()} />
      <AddressSheet
        visible={model.modalVisible}
        maxLevel={3}
        onAddressSelected={model.choose}
        onClose={() => model.show(false)}
      />
    </KeyboardScroll>
  );
});
