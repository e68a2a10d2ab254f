import { StyleSheet } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { PageFoot } from '../../../components/bars/PageFoot';
import { AppText } from '../../../components/base/AppText';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { TeamAvatars } from '../../../components/goods/TeamAvatars';
import { room } from '../../../components/kit/theme';
import { LoadFrame } from '../../../components/states/LoadFrame';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import type { DeliveryAddress } from '../../../orders/shared/deliveryAddress';
import { GroupGoodsCard } from '../../shared/GroupGoodsCard';
import { SpecSheetHost } from '../SpecSheetHost';
import { GroupDetailsModel } from './GroupDetailsModel';

/** One open group, and the way into it. */
export const GroupDetailsScreen = defineScreen({
  params: { id: param.text(), address: param.record<DeliveryAddress>() },
  model: (context, params) => new GroupDetailsModel(context, params),
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.group} title="拼团详情">
        {({ terms, team }) => (
          <>
            <Scroll style={styles.page}>
              <GroupGoodsCard goods={terms} />
              <Card style={styles.team}>
                <AppText size="title" style={styles.title}>
                  还差<AppText tone="accentText">{terms.people - terms.joined}</AppText>即可拼团成功
                </AppText>
                <TeamAvatars team={team} />
              </Card>
            </Scroll>
            <PageFoot>
              <PrimaryButton title="立即参团" onPress={model.join} />
            </PageFoot>
          </>
        )}
      </LoadFrame>
      <SpecSheetHost sheet={model.sheet} />
    </>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  team: { paddingVertical: room.xl },
  title: { marginBottom: room.xl, textAlign: 'center' },
});
