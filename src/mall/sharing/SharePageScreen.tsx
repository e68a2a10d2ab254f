import { Pressable, StyleSheet } from 'react-native';

import { ShareCarousel } from '../../components/share/ShareCarousel';
import type { MiniProgramShareCard } from '../../components/share/WeChatShare';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { readPictures, SharePageModel } from './SharePageModel';
import { color } from '../../components/kit/theme';

/** The share pictures on a page of their own; a tap beside them closes it. */
export const SharePageScreen = defineScreen({
  params: {
    showImages: readPictures,
    shareUseImage: param.text(),
    showSharePage: param.callback<() => void>(),
    card: param.record<MiniProgramShareCard>(),
  },
  model: (context, params) => new SharePageModel(context, params),
  view: ({ model }) => (
    <Pressable accessibilityLabel="关闭" style={styles.page} onPress={() => model.close()}>
      <ShareCarousel
        pictures={model.params.showImages}
        onDrag={() => undefined}
        onClose={() => model.close()}
        onSave={() => model.save()}
        onShare={() => void model.share()}
      />
    </Pressable>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', backgroundColor: color.text } });
