/*
 * Lays out the comment editor: the product with its star rating, the text with photos and the
 * anonymous switch, and three ratings for the delivery. All input goes straight to the
 * CommentEditor model and is drawn again from there, so the view holds no draft. The button in the
 * bar starts publishing, and the loading view covers the time in which the model is sending.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { CheckMark } from '../../components/forms/CheckMark';
import { color, corner, room, type } from '../../components/kit/theme';
import { PhotoSourceSheet } from '../../components/photos/PhotoSourceSheet';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { CommentEditor, longestComment, mostPhotos, type Scored } from './CommentEditor';
import { StarRating } from './StarRating';

/**
 * The route's params are read into the types the model expects; type falls back to 1 when it is
 * not given.
 */
export const CommentEditorScreen = defineScreen({
  params: { image: param.text(), recodeId: asId, productId: asId, skuId: asId, type: param.number(1) },
  model: (context, params) => new CommentEditor(context, params),
  // The text limit is applied by the input alone, as the model takes whatever text it is given.
  // Both type and toggleName are passed on without an arrow function, so they have to stay bound
  // to the model. The photo sheet is opened from the photo tiles and closed either by the model,
  // once a source is picked, or by onClose.
  view: ({ model }) => (
    <Page bar={<NavBar title="商品评价" rightElment={<BarWord title="发布" onPress={() => void model.publish()} />} />}>
      <KeyboardScroll>
        <Card style={styles.goods}>
          <Picture source={model.params.image} style={styles.picture} />
          <View>
            <AppText size="body" bold>
              描述相符
            </AppText>
            <Stars model={model} of="goods" label="描述相符" />
          </View>
        </Card>
        <Card>
          <AppInput
            multiline
            accessibilityLabel="评价内容"
            placeholder="描述具体情况，有利于商家优化服务"
            maxLength={longestComment}
            value={model.text}
            onChangeText={model.type}
            style={[type.body, styles.input]}
          />
          <Photos model={model} />
          <View style={styles.name}>
            <Touch
              accessibilityRole="checkbox"
              aria-checked={model.isAnonymous}
              hitSlop={10}
              style={styles.hidden}
              onPress={model.toggleName}
            >
              <CheckMark checked={model.isAnonymous} />
              <AppText size="note">匿名评价</AppText>
            </Touch>
            <AppText size="note" tone="hint">
              你的评价能帮助其他伙伴
            </AppText>
          </View>
        </Card>
        <Card title="物流服务">
          {delivery.map(([of, label]) => (
            <View key={of} style={styles.service}>
              <AppText size="body" tone="soft">
                {label}
              </AppText>
              <Stars model={model} of={of} label={label} />
            </View>
          ))}
        </Card>
      </KeyboardScroll>
      <PhotoSourceSheet visible={model.isChoosing} onPick={(from) => void model.pick(from)} onClose={() => model.choose(false)} />
      <LoadingView isShow={model.sending.busy} />
    </Page>
  ),
});

/**
 * Pairs each delivery score with its label. The key also picks the value out of model.scores, so
 * it must be one of the Scored names. Like the components and styles below, the table is declared
 * after the screen, which works because the view reads it only when it is drawn.
 */
const delivery: [Scored, string][] = [
  ['packing', '快速包装'],
  ['speed', '送货速度'],
  ['courier', '配送员服务'],
];

/**
 * Reads the score inside its own observer, so a new rating redraws the star rows and not the whole
 * page. The same component serves the product and the three delivery scores.
 */
const Stars = observer(function Stars({ model, of, label }: { model: CommentEditor; of: Scored; label: string }) {
  return <StarRating size={24} label={label} index={model.scores[of]} onPick={(score) => model.rate(of, score)} />;
});

/**
 * Has its own observer for the same reason: adding or removing a photo redraws only this grid.
 */
const Photos = observer(function Photos({ model }: { model: CommentEditor }) {
  const { photos } = model;
  return (
    <View style={styles.photos}>
      {photos.map((photo, index) => (
        <View key={index} style={styles.tile}>
          <Picture source={photo} style={styles.photo} />
          <Touch
            accessibilityLabel={`删除第${index + 1}张图片`}
            hitSlop={8}
            style={styles.remove}
            onPress={() => model.remove(index)}
          >
            <Icon name="x" size={14} tone="white" />
          </Touch>
        </View>
      ))}
      {photos.length < mostPhotos ? (
        <Touch accessibilityLabel="添加图片" style={styles.tile} onPress={() => model.choose(true)}>
          <View style={[styles.photo, styles.add]}>
            <Icon name="camera" size={24} tone="hint" />
          </View>
        </Touch>
      ) : null}
    </View>
  );
});

/**
 * Each tile takes a third of the width, so a full set makes two rows of three. The tiles' padding
 * of 4 leaves 8 between neighbours, and the negative margin of the grid takes back the outer 4, so
 * the photos line up with the card's other content. The remove button is placed from the tile's
 * edge: 8 less the padding puts it 4 inside the photo. Its radius is half its size, which makes it
 * round.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  picture: { width: 64, height: 64, borderRadius: corner.inner },
  input: { height: 88, textAlignVertical: 'top' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  tile: { width: '33.33%', padding: 4 },
  photo: { width: '100%', aspectRatio: 1, borderRadius: corner.inner },
  add: { backgroundColor: color.fill, alignItems: 'center', justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: color.overPicture,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: room.l },
  hidden: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  service: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
