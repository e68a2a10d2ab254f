import type { TeamMember } from '../../../components/goods/TeamAvatars';
import { ShopBaseUrl } from '../../../core/api/hosts';
import { TeamDetailList } from '../../../core/api/shopPaths';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asRecord, asText, type Json } from '../../../core/util/read';
import type { DeliveryAddress } from '../../../orders/shared/deliveryAddress';
import { readGoodsDetail, type GoodsDetail } from '../../shared/goodsRecord';
import { readGroupGoods, readTeam, type GroupGoods } from '../../shared/groupGoods';
import { SaleSheet } from '../SaleSheet';

type OpenGroup = {
  goods: GoodsDetail;
  terms: GroupGoods & { goodsId: string; skuId: string; activityId: string; foundId: string };
  team: TeamMember[];
};

function readGroup({ data }: Json): OpenGroup {
  const { goodsInfo, productInfo, team } = asRecord(data);
  const { goods_id, sku_id, team_id, found_id } = asRecord(productInfo);
  const ids = { goodsId: asText(goods_id), skuId: asText(sku_id), activityId: asText(team_id), foundId: asText(found_id) };
  return {
    goods: readGoodsDetail(goodsInfo),
    terms: { ...readGroupGoods(productInfo), ...ids },
    team: readTeam(team, (type) => type !== 0),
  };
}

export class GroupDetailsModel {
  readonly group: Loader<OpenGroup>;
  readonly sheet: SaleSheet;

  constructor(
    needs: ScreenContext,
    private readonly params: { id: string; address: DeliveryAddress | undefined },
  ) {
    makeModel(this);
    this.sheet = new SaleSheet(needs);
    this.group = new Loader(needs, {
      ask: (api) => api.get(ShopBaseUrl + TeamDetailList, { id: params.id, uid: needs.appStore.id || 0 }),
      read: readGroup,
      renews: true,
    });
  }

  load(): void {
    void this.group.load();
  }

  join(): void {
    if (!this.group.value) return;
    const { goods, terms } = this.group.value;
    const { goodsId, skuId, activityId, foundId, price, was } = terms;
    this.sheet.show(goods, {
      action: 'group',
      goodsId,
      skuId,
      activityId,
      foundId,
      isTeamLeader: false,
      price,
      wasName: '官网价',
      was: was || '0',
      address: this.params.address,
    });
  }
}
