import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { corner, room } from '../../components/kit/theme';
import { SHARE_TYPE, type ShareType } from '../../components/share/shareCodes';
import { LoadFrame } from '../../components/states/LoadFrame';
import { ShopBaseUrl } from '../../core/api/hosts';
import { shopMallYan, SikuTypesURL } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { HeadPicture } from '../shared/HeadPicture';
import { MallPage } from '../shared/MallPage';
import { channelCard, mallShare } from '../shared/mallShare';
import { NoTypes } from './NoTypes';

/** All that the doors of the two partner shops differ in. */
type Door = {
  title: string;
  visit: string;
  url: string;
  /** Height by width of the picture above, and of a category's. */
  head: number;
  tile: number;
  columns: number;
  card: string;
  path: Parameters<typeof mallShare>[1]['path'];
  poster: ShareType;
};

const page = 'page/Dovuzuvi/pages/AllCategories/AllCategories';

const wangyi: Door = {
  title: '网易全品',
  visit: '网易全品页面',
  url: shopMallYan,
  head: 915 / 750,
  tile: 0.94,
  columns: 2,
  card: 'wy',
  path: ({ reCode, uid }) => `/${page}?type=wangyi&reCode=${reCode}&uid=${uid}`,
  poster: SHARE_TYPE.WY_QUAN,
};

const siku: Door = {
  title: '寺库全品',
  visit: '寺库全品页面',
  url: SikuTypesURL,
  head: 684 / 750,
  tile: 238 / 172,
  columns: 4,
  card: 'siku',
  path: ({ code, uid }) => `${page}?type=siku&reCode=${code}&uid=${uid}`,
  poster: SHARE_TYPE.SK_QUAN,
};

function readTypes({ data, backGround }: Json) {
  return {
    picture: asText(asRecord(backGround).upUrl),
    types: asRecords(asRecord(data).typeInfo).map(({ goodTypeId, goodTypeName, goodsTypeImg }) => ({
      goodTypeId: asText(goodTypeId),
      goodTypeName: asText(goodTypeName),
      picture: asText(goodsTypeImg),
    })),
  };
}

function openDoor(context: ScreenContext, door: Door, redirectType: number) {
  context.life.visit(door.visit);
  const types = new Loader(context, { ask: (api) => api.post(ShopBaseUrl + door.url), read: readTypes });
  const share = mallShare(context, { ...channelCard(door.card), path: door.path, poster: door.poster });
  const open = (goodTypeId: string, goodTypeName: string) =>
    context.navigator.push('SikuPage', { goodTypeId, goodTypeName, redirectType });
  return { types, share, open, load: types.load };
}

const doorScreen = (door: Door) =>
  defineScreen({
    params: { redirectType: param.number() },
    model: (context, { redirectType }) => openDoor(context, door, redirectType),
    view: ({ model: { types, share, open } }) => (
      <MallPage title={door.title} share={share}>
        <LoadFrame loader={types} bar={null}>
          {(value) =>
            value.types.length === 0 ? (
              <NoTypes loader={types} />
            ) : (
              <Scroll flush>
                <HeadPicture source={value.picture} ratio={door.head} />
                <View style={styles.grid}>
                  {value.types.map(({ goodTypeId, goodTypeName, picture }) => {
                    const side = Math.floor((width - 2 * room.m - (door.columns - 1) * room.s) / door.columns);
                    return (
                      <Touch key={goodTypeId} accessibilityLabel={goodTypeName} onPress={() => open(goodTypeId, goodTypeName)}>
                        <Picture
                          source={picture}
                          contentFit="contain"
                          style={[styles.tile, { width: side, height: Math.floor(side * door.tile) }]}
                        />
                      </Touch>
                    );
                  })}
                </View>
              </Scroll>
            )
          }
        </LoadFrame>
      </MallPage>
    ),
  });

export const WangyiTypesScreen = doorScreen(wangyi);
export const SikuTypesScreen = doorScreen(siku);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: room.s, padding: room.m, paddingTop: room.s },
  tile: { borderRadius: corner.inner },
});
