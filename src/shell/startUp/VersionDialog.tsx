import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import type { AppVersionInfo, VersionModel } from './VersionModel';

type Props = { model: VersionModel; info: AppVersionInfo };

/** Only its own button closes it, and not even that when the update is required. */
export const VersionDialog = observer(function VersionDialog({ model, info }: Props) {
  const { visible, update } = model;
  return (
    <Dialog visible={visible} style={styles.card}>
      <Picture source={require('../../resource/imgs/update.png') as number} style={fill} contentFit="fill" />
      <View style={styles.content}>
        <AppText style={styles.title}>发现新版本</AppText>
        <AppText style={styles.version}>{`  ${info.disVersion}`}</AppText>
        <AppText style={styles.subtitle}>{'  更新的内容'}</AppText>
        <Scroll flush style={styles.lines}>
          {info.text.map((line, index) => (
            <AppText key={index} style={styles.line}>
              {line}
            </AppText>
          ))}
        </Scroll>
        <Touch style={styles.button} onPress={update}>
          <AppText style={styles.label}>更新</AppText>
        </Touch>
      </View>
    </Dialog>
  );
});

const styles = StyleSheet.create({
  card: { width: width * 0.7, height: width * 0.9, backgroundColor: 'transparent' },
  content: { flex: 1, padding: 20, paddingTop: 56 },
  title: { fontSize: 20, fontWeight: 'bold', color: color.text },
  version: { marginTop: 4, fontSize: 14, color: color.soft },
  subtitle: { marginTop: 12, fontSize: 14, fontWeight: '500', color: color.text },
  lines: { flex: 1, marginTop: 6 },
  line: { fontSize: 13, lineHeight: 21, color: color.soft, paddingHorizontal: 8 },
  button: {
    height: 44,
    marginTop: 12,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.buy,
  },
  label: { fontSize: 16, fontWeight: '500', color: color.white },
});
