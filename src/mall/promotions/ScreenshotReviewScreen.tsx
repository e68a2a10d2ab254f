/*
 * Draws the two stages of handing in a screenshot: the form, and the notice that it is waiting.
 * Which one appears depends on the loaded state alone, so a successful submit swaps them as soon
 * as the model sets that state. The source sheet and the busy overlay lie outside LoadFrame and
 * follow the model's own flags.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { PhotoSourceSheet } from '../../components/photos/PhotoSourceSheet';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { MallPage } from '../shared/MallPage';
import { reviewState, ScreenshotReview } from './ScreenshotReview';

export const ScreenshotReviewScreen = defineScreen({
  model: (context) => new ScreenshotReview(context),
  // The title tests for any state but 0, while the body names its states one by one. Before the
  // first answer the value is undefined and the title is that of the form; with 1 both title and
  // body change to the review.
  view: ({ model }) => (
    <MallPage title={model.state.value ? '审核状态' : '上传截图'}>
      <LoadFrame loader={model.state} bar={null}>
        {(state) => (
          <>
            {state === reviewState.none ? <Form model={model} /> : null}
            {state === reviewState.waiting ? (
              <View style={styles.waiting}>
                <Icon name="circle-check" size={88} tone="success" />
                <AppText size="title">已提交待审核</AppText>
              </View>
            ) : null}
          </>
        )}
      </LoadFrame>
      <PhotoSourceSheet
        visible={model.choosing}
        onPick={(from) => void model.pick(from)}
        onClose={() => model.setChoosing(false)}
      />
      <LoadingView isShow={model.sending.busy} />
    </MallPage>
  ),
});

/**
 * An observer of its own, so a newly chosen picture redraws the form. Tapping the frame opens the
 * sheet again even when a picture is shown, which is how a choice is replaced. Submit is not
 * disabled without a picture; the model answers that tap with a message.
 */
const Form = observer(function Form({ model }: { model: ScreenshotReview }) {
  return (
    <>
      <View style={styles.form}>
        <Touch accessibilityLabel="选择图片" style={styles.frame} onPress={() => model.setChoosing(true)}>
          {model.image ? (
            <Picture source={model.image} contentFit="contain" style={styles.picture} />
          ) : (
            <>
              <Icon name="camera" size={36} tone="accent" />
              <AppText tone="hint">点击上传截图</AppText>
            </>
          )}
        </Touch>
      </View>
      <PageFoot>
        <PrimaryButton title="提交审核" onPress={model.submit} />
      </PageFoot>
    </>
  );
});

/**
 * The frame keeps its 220 whether empty or filled, so the page doesn't jump after choosing;
 * `contain` then fits the whole screenshot inside it, whatever its proportions.
 */
const styles = StyleSheet.create({
  form: { flex: 1, padding: room.m },
  frame: {
    height: 220,
    borderRadius: corner.card,
    alignItems: 'center',
    justifyContent: 'center',
    gap: room.s,
    backgroundColor: color.card,
  },
  picture: { width: '100%', height: '100%' },
  waiting: { flex: 1, paddingTop: 100, alignItems: 'center', gap: room.l },
});
