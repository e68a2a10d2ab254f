import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { FormRow } from '../../components/forms/FormRow';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';

/** The form as drawn. Neither where its goods come from nor what it sends is settled yet. */
export const RefundScreen = defineScreen({
  view: () => (
    <View style={styles.page}>
      <NavBar title="申请退款" />
      <ScrollView contentContainerStyle={styles.blocks}>
        <View style={styles.goods}>
          <View style={styles.picture} />
          <View style={styles.texts}>
            <AppText numberOfLines={2} style={styles.name}>
              11111111111
            </AppText>
            <AppText style={styles.spec}>2222222</AppText>
          </View>
        </View>
        <FormRow label="退款说明" placeholder="必填" keyboardType="number-pad" maxLength={11} />
        <View style={styles.amount}>
          <AppText style={styles.label}>退款金额</AppText>
          <AppText style={styles.sum}>¥ 8.80</AppText>
        </View>
      </ScrollView>
      <PageFoot>
        <PrimaryButton title="提交" style={styles.submit} onPress={() => undefined} />
      </PageFoot>
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  submit: { flex: 1 },
  blocks: { paddingTop: 10, gap: 10 },
  goods: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: color.card },
  picture: { width: 80, height: 80, borderRadius: 8, backgroundColor: color.page },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 4 },
  name: { fontSize: 15, lineHeight: 21, color: color.text },
  spec: { fontSize: 13, color: color.hint },
  amount: { height: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, backgroundColor: color.card },
  label: { width: 88, fontSize: 15, color: color.text },
  sum: { fontSize: 15, fontWeight: '600', color: color.accentText },
});
