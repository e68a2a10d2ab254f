import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { fitPx, width } from '../kit/sizes';
import { color, type } from '../kit/theme';
import { BottomSheet } from '../overlay/Sheet';

type Props = { visible: boolean; confirmPass: () => void; cancelPass: () => void };

/** Asks for the identity check before money moves. Only its two buttons answer it. */
export function IdentifyPromptModal({ visible, confirmPass, cancelPass }: Props) {
  return (
    <BottomSheet visible={visible} style={styles.room}>
      <View style={styles.card}>
        <AppText style={styles.title}>温馨提示</AppText>
        <AppText style={styles.reason}>
          根据国家《移动互联网应用程序信息服务管理规定》规定，及您的资金安全需进行实名认证。
        </AppText>
        <View style={styles.buttons}>
          <Touch style={[styles.button, styles.confirm]} onPress={confirmPass}>
            <AppText style={styles.label}>确认</AppText>
          </Touch>
          <Touch style={[styles.button, styles.skip]} onPress={cancelPass}>
            <AppText style={styles.label}>跳过</AppText>
          </Touch>
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center', backgroundColor: 'transparent' },
  card: {
    width: width - 2 * fitPx(85),
    alignSelf: 'center',
    alignItems: 'center',
    padding: fitPx(40),
    borderRadius: 5,
    backgroundColor: color.card,
  },
  title: { ...type.title, color: color.text },
  reason: { marginTop: fitPx(24), ...type.body, textAlign: 'center', color: color.soft },
  buttons: { flexDirection: 'row', marginTop: fitPx(44), columnGap: fitPx(40) },
  button: {
    width: fitPx(180),
    height: fitPx(70),
    borderRadius: fitPx(35),
    alignItems: 'center',
    justifyContent: 'center',
  },
  confirm: { backgroundColor: color.buy },
  skip: { backgroundColor: color.off },
  label: { ...type.body, fontWeight: '500', color: color.white },
});
