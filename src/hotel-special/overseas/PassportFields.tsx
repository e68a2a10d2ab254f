import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { FormRow } from '../../components/forms/FormRow';
import { room as space, type } from '../../components/kit/theme';
import type { PassportForm, PassportName } from './PassportForm';

const parts: readonly [keyof PassportName, string][] = [
  ['surname', '姓'],
  ['given', '名'],
];

export const PassportFields = observer(function PassportFields({ form, onArea }: { form: PassportForm; onArea: () => void }) {
  return (
    <Card flush title="入住人">
      <Rows>
        {form.guests.map((name, room) => (
          <View key={room} style={styles.row}>
            {parts.map(([part, label]) => (
              <View key={part} style={styles.part}>
                <AppText size="body" tone="soft">
                  {label}
                </AppText>
                <AppInput
                  accessibilityLabel={`${label}${room + 1}`}
                  autoCapitalize="characters"
                  placeholder="拼音/英文"
                  value={name[part]}
                  style={[type.body, styles.input]}
                  onChangeText={(text) => form.changeName(room, part, text)}
                />
              </View>
            ))}
          </View>
        ))}
        <View style={[styles.row, styles.phone]}>
          <Touch style={styles.area} onPress={onArea}>
            <AppText size="body" tone="soft">{`${form.area.title}(${form.area.prefix})`}</AppText>
            <Icon name="chevron-down" size={14} tone="mark" />
          </Touch>
          <AppInput
            accessibilityLabel="手机号"
            keyboardType="phone-pad"
            placeholder="请输入手机号"
            value={form.phone}
            style={[type.body, styles.input]}
            onChangeText={form.changePhone}
          />
        </View>
        <FormRow
          wide
          label="电子邮箱"
          keyboardType="email-address"
          autoCapitalize="none"
          placeholder="用于接收确认邮件或通知"
          value={form.email}
          onChangeText={form.changeEmail}
        />
      </Rows>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { height: 52, paddingHorizontal: space.l, flexDirection: 'row', alignItems: 'center', gap: space.m },
  part: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: space.m },
  input: { flex: 1, height: '100%' },
  // As wide as the labels of the other rows.
  phone: { gap: 0 },
  area: { width: 132, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 2 },
});
