import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { color, corner, room } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { GoodsListUrl } from '../../core/api/mixedPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import { asFlag, asRecord, asText } from '../../core/util/read';
import { GoodsGrid } from '../shared/GoodsGrid';
import { goodsRows } from '../shared/goodsRows';
import { HeadPicture } from '../shared/HeadPicture';
import { MallList } from '../shared/MallList';

/** The one goods type that opens with a picture, and says nothing else above its goods. */
const headedType = 2148;

/** The goods of one type, as the mall's editors put them together. */
export const ShopListScreen = defineScreen({
  params: { goodTypeId: param.text(), goodTypeName: param.text(), onBackPress: param.callback<() => void>() },
  model: (context, { goodTypeId, goodTypeName, onBackPress }) => {
    const isHeaded = Number(goodTypeId) === headedType;
    const list = new MallList(context, {
      ...pages.inBody(BaseUrl + GoodsListUrl, () => ({ goodTypeId, sort: 0, uid: context.appStore.id })),
      ...goodsRows.inData,
      title: goodTypeName,
      visit: goodTypeName,
      head: { hasNotice: false, picture: '' },
      readHead: ({ isShow, backGround }, shown) => ({
        hasNotice: asFlag(isShow) && !isHeaded,
        picture: isHeaded ? asText(asRecord(backGround).url, shown.picture) : '',
      }),
    });
    return { list, load: list.load, onBackPress: isHeaded ? onBackPress : undefined };
  },
  view: ({ model: { list, onBackPress } }) => (
    <View style={styles.page}>
      <NavBar title={list.title} onBackPress={onBackPress} />
      <GoodsGrid pager={list.pager} header={<Head {...list.head} />} />
    </View>
  ),
});

function Head({ hasNotice, picture }: { hasNotice: boolean; picture: string }) {
  return (
    <>
      <HeadPicture source={picture} ratio={383 / 375} />
      {hasNotice ? (
        <View style={styles.notice}>
          <Icon name="megaphone" size={16} tone="warning" />
          <AppText size="note" tone="warning" style={styles.words}>
            该商品仅限当天开卡会员可购买一单
          </AppText>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  notice: {
    margin: room.m,
    marginBottom: room.xs,
    padding: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    borderRadius: corner.inner,
    backgroundColor: color.warningTint,
  },
  words: { flex: 1 },
});
