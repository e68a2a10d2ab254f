import { observer } from 'mobx-react-lite';

import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { Pager } from '../../core/screen/Pager';
import { useModel } from '../../core/screen/useModel';
import { GoodsGrid } from '../shared/GoodsGrid';
import { GoodsLine } from '../shared/GoodsLine';
import { goodsRows } from '../shared/goodsRows';
import { HeadPicture } from '../shared/HeadPicture';
import type { Channel } from './channels';

type Props = {
  channel: Channel;
  parent: string;
  type: string;
  picture: string;
  /** One goods a line, without a picture above. */
  inLines?: boolean;
};

/** The goods of one type of a channel. */
export const ChannelGoods = observer(function ChannelGoods({ channel, parent, type, picture, inLines = false }: Props) {
  const pager = useModel((context) => new Pager(context, { ...channel.goods(parent, type), ...goodsRows.inGoodinfo }));
  return inLines ? (
    <PagedList pager={pager} renderRow={(goods) => <GoodsLine goods={goods} />} />
  ) : (
    <GoodsGrid
      pager={pager}
      contentContainerStyle={{ paddingTop: picture ? 0 : room.m }}
      header={<HeadPicture source={picture} ratio={324 / 750} />}
    />
  );
});
