import { StyleSheet } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { MemberRightsModel } from './MemberRightsModel';
import { RightItems } from './RightItems';
import { Present, RightsFrame } from './RightsFrame';

export const MemberRightsScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => new MemberRightsModel(context, type === 1),
  view: ({ model }) => {
    const { byLevel, labels, currentIndex } = model;
    return (
      <RightsFrame
        loader={model.content}
        caption={byLevel ? undefined : 'Galdra精英卡权益'}
        tabs={byLevel ? { labels, active: currentIndex, onPress: model.onTabPress } : undefined}
        foot={
          byLevel ? null : (
            <PageFoot>
              <PrimaryButton title="立即购买" onPress={model.buy} />
            </PageFoot>
          )
        }
      >
        {({ levels }) => {
          const level = levels[currentIndex];
          return (
            <>
              {level?.title ? (
                <AppText size="title" style={styles.title}>
                  {level.title}
                </AppText>
              ) : null}
              <RightItems rights={level?.rights ?? []} onLink={model.openCreditCard} />
              <Present>
                <PrimaryButton kind="second" title="更多特权 尽在Quilo" onPress={model.openMore} />
              </Present>
            </>
          );
        }}
      </RightsFrame>
    );
  },
});

const styles = StyleSheet.create({ title: { marginHorizontal: room.l, marginBottom: room.m } });
