import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { PersonRow } from '../../components/cards/PersonRow';
import { color, corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { PictureViewer } from '../../components/pictures/PictureViewer';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { LikeButton } from '../shared/LikeButton';
import { KindTabs } from '../shared/KindTabs';
import { MaterialModel, type Material } from './MaterialModel';

/** The type to begin with, for links that name none. */
const wholeCircle = 10_004;

export const MaterialScreen = defineScreen({
  params: { typeId: param.number(wholeCircle) },
  model: (context, { typeId }) => new MaterialModel(context, typeId),
  view: ({ model }) => (
    <Page title="素材圈">
      <KindTabs tabs={model.tabs} kind={model.typeId} onChoose={model.choose} />
      <PagedList pager={model.pager} gap={room.s} renderRow={(material) => <Post material={material} model={model} />} />
      <PictureViewer visible={model.shown !== ''} pictures={[model.shown]} onClose={model.hide} />
    </Page>
  ),
});

const Post = observer(function Post({ material, model }: { material: Material; model: MaterialModel }) {
  const { name, avatar, time, text, picture, ratio, downloads } = material;
  return (
    <View style={styles.post}>
      <PersonRow name={name} avatar={avatar} notes={[time]} />
      <Touch activeOpacity={1} style={styles.inset} onLongPress={() => void model.copy(material)}>
        <AppText size="body">{text}</AppText>
      </Touch>
      {picture ? (
        <Touch accessibilityLabel="查看大图" style={[styles.inset, styles.picture]} onPress={() => model.show(picture)}>
          <Picture source={picture} style={[styles.cover, { aspectRatio: 1 / ratio }]} />
        </Touch>
      ) : null}
      <View style={styles.foot}>
        <View style={styles.half}>
          <LikeButton {...material} onPress={() => model.like(material)} />
        </View>
        <View style={styles.divider} />
        <Touch accessibilityLabel="保存图片" style={styles.half} onPress={() => void model.save(material)}>
          <Icon name="download" size={18} tone="soft" />
          <AppText size="note" tone="soft">
            {downloads}
          </AppText>
        </Touch>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  post: { backgroundColor: color.card },
  inset: { marginHorizontal: room.l },
  picture: { marginTop: room.m },
  cover: { width: '100%', borderRadius: corner.inner },
  foot: { height: 44, flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: room.xs },
  divider: { width: StyleSheet.hairlineWidth, height: 16, backgroundColor: color.line },
});
