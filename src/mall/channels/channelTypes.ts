import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords, asText } from '../../core/util/read';
import type { Channel } from './channels';

export type GoodsType = { id: string; name: string };
export type TypesOfChannel = { types: GoodsType[]; picture: string; first: number };

type Options = {
  channel: Channel;
  parent: string;
  /** The type that the page opens on. */
  wanted: string;
};

/** The types below a category of a channel: the tabs of its page. */
export function channelTypes(context: ScreenContext, { channel, parent, wanted }: Options): Loader<TypesOfChannel> {
  context.life.visit(channel.visit);
  return new Loader(context, {
    ask: (api) => channel.types(api, parent, wanted),
    read: ({ data }) => {
      const { skuGoodsType, backImg } = asRecord(data);
      const types = asRecords(skuGoodsType).map(({ goodTypeId, goodTypeName }) => ({
        id: asText(goodTypeId),
        name: asText(goodTypeName),
      }));
      return { types, picture: asText(backImg), first: Math.max(0, types.map(({ id }) => id).lastIndexOf(wanted)) };
    },
  });
}
