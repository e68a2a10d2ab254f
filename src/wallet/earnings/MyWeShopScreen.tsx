import { LargeHeader } from '../../components/bars/LargeHeader';
import { Scroll } from '../../components/base/Scroll';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { Row, Rows } from '../../components/cards/Row';
import { color } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrl } from '../../core/api/hosts';
import { MyWeShop } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asText } from '../../core/util/read';

const entries = [
  ['我的奖金', 'myCommission'],
  ['提现记录', 'cashRecords'],
  ['我的邀请', 'myInvitation'],
] as const;

export const MyWeShopScreen = defineScreen({
  model: (context) => ({
    open: (id: (typeof entries)[number][1]) => context.navigator.push(id),
    earnings: new Loader(context, {
      ask: (api) => api.post(BaseUrl + MyWeShop),
      read: ({ today, total }) => [['今日收益', `￥${asText(today)}`] as const, ['累积收益', `￥${asText(total)}`] as const],
      member: true,
      renews: true,
    }),
    load() {
      void this.earnings.load();
    },
  }),
  view: ({ model }) => (
    <LoadFrame loader={model.earnings} bar={<LargeHeader title="我的分享" />} backgroundColor={color.page}>
      {(figures) => (
        <Scroll>
          <Card>
            <Figures labelFirst figures={figures} />
          </Card>
          <Card flush>
            <Rows>
              {entries.map(([title, id]) => (
                <Row key={id} title={title} onPress={() => model.open(id)} />
              ))}
            </Rows>
          </Card>
        </Scroll>
      )}
    </LoadFrame>
  ),
});
