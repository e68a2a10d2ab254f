import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { width } from '../../components/kit/sizes';
import { Tip } from '../../components/cards/Tip';
import { color, room } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { GoodsListUrl } from '../../core/api/mixedPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import { asFlag, asRecord, asText } from '../../core/util/read';
import type { GoodsListItem } from '../shared/goodsListItem';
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
  view: ({ model }) => <Goods {...model} />,
});

type GoodsProps = { list: MallList<GoodsListItem, { hasNotice: boolean; picture: string }>; onBackPress?: () => void };

/** Over a picture the bar has no ground of its own, until the goods come up below it; one that is still on its way would hide white words. */
const Goods = observer(function Goods({ list, onBackPress }: GoodsProps) {
  const [hasScrolled, setScrolled] = useState(false);
  const [hasPicture, setPicture] = useState(false);
  const isOver = list.head.picture !== '';
  const isClear = isOver && hasPicture && !hasScrolled;
  return (
    <View style={styles.page}>
      <View style={isOver && styles.over}>
        <NavBar
          title={list.title}
          onBackPress={onBackPress}
          {...(isClear && { titleColor: color.white, backgroundColor: color.clear, lineColor: color.clear })}
        />
      </View>
      <GoodsGrid
        pager={list.pager}
        header={<Head {...list.head} onPicture={() => setPicture(true)} />}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > width * headRatio - barHeight)}
      />
    </View>
  );
});

const headRatio = 383 / 375;
const barHeight = 64;

function Head({ hasNotice, picture, onPicture }: { hasNotice: boolean; picture: string; onPicture: () => void }) {
  return (
    <>
      <HeadPicture source={picture} ratio={headRatio} onLoad={onPicture} />
      {hasNotice ? (
        <View style={styles.notice}>
          <Tip icon="megaphone">该商品仅限当天开卡会员可购买一单</Tip>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  notice: { marginTop: room.m, marginBottom: -room.s },
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
