import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { BarWord } from '../../../components/bars/BarWord';
import { NavBar } from '../../../components/bars/NavBar';
import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { fill } from '../../../components/kit/fill';
import { fitPx } from '../../../components/kit/sizes';
import { color, type } from '../../../components/kit/theme';
import { PhotoSourceSheet } from '../../../components/photos/PhotoSourceSheet';
import { LoadFrame } from '../../../components/states/LoadFrame';
import { LoadingView } from '../../../components/states/LoadingView';
import { defineScreen } from '../../../core/screen/defineScreen';
import { IdentificationModel, type PhotoSlot } from './IdentificationModel';
import { RealNameView } from './RealNameScreen';

type Slot = { name: PhotoSlot; caption: string; sketch: () => number };

const slots: Slot[] = [
  {
    name: 'foregroundImage',
    caption: '点击拍摄/上传人像面',
    sketch: () => require('../../../resource/imgs/identification/idCardFroeground.png') as number,
  },
  {
    name: 'backgroundImage',
    caption: '点击拍摄/上传国徽面',
    sketch: () => require('../../../resource/imgs/identification/idCardBackground.png') as number,
  },
  {
    name: 'holdImage',
    caption: '点击拍摄/手持身份证',
    sketch: () => require('../../../resource/imgs/identification/holdIdCard.png') as number,
  },
];

export const IdentificationScreen = defineScreen({
  model: (context) => new IdentificationModel(context),
  view: ({ model }) => {
    if (model.realName) return <RealNameView model={model.realName} />;
    const next = model.status.value ? <BarWord title="下一步" onPress={() => void model.next()} /> : null;
    return (
      <LoadFrame loader={model.status} bar={<NavBar title="身份认证" rightElment={next} />}>
        {() => <Photos model={model} />}
      </LoadFrame>
    );
  },
});

const Photos = observer(function Photos({ model }: { model: IdentificationModel }) {
  return (
    <>
      <Scroll contentContainerStyle={styles.content}>
        <AppText style={styles.heading}>拍摄/上传您的身份证</AppText>
        {slots.map((slot) => (
          <PhotoFrame key={slot.name} slot={slot} model={model} />
        ))}
      </Scroll>
      <PhotoSourceSheet
        visible={model.choosing !== undefined}
        onPick={(from) => void model.pick(from)}
        onClose={() => model.choose(undefined)}
      />
      <LoadingView isShow={model.reading.busy} />
    </>
  );
});

const PhotoFrame = observer(function PhotoFrame({ slot, model }: { slot: Slot; model: IdentificationModel }) {
  const { name, caption, sketch } = slot;
  return (
    <Touch style={styles.frame} onPress={() => model.choose(name)}>
      <Picture source={model.photos[name] || sketch()} placeholder={null} style={fill} contentFit="fill" />
      <Picture source={require('../../../resource/imgs/identification/camera.png') as number} style={styles.camera} />
      <AppText style={styles.caption}>{caption}</AppText>
    </Touch>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: 30 },
  heading: { marginVertical: 20, ...type.title, color: color.text },
  frame: {
    width: fitPx(464),
    height: fitPx(280),
    marginBottom: 18,
    borderRadius: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  camera: { width: 44, height: 44 },
  caption: {
    marginTop: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    ...type.note,
    color: color.accentText,
    backgroundColor: color.whiteSoft,
  },
});
