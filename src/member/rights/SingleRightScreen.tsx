import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { fixPt, width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { RightPage } from '../shared/RightPage';
import { SingleRightModel, travelCardRight, type SingleRight } from './SingleRightModel';

export const SingleRightScreen = defineScreen({
  params: { id: param.number(), title: param.text() },
  model: (context, { id, title }) => new SingleRightModel(context, id, title),
  view: ({ model }) => (
    <RightPage loader={model.right} title={model.title} action={model.actionOf} flush dark>
      {(right) =>
        model.id === travelCardRight ? (
          <TravelCardRight {...right} />
        ) : (
          <AutoHeightImage source={right.image} style={styles.picture} />
        )
      }
    </RightPage>
  ),
});

function TravelCardRight({ banner, lowerImage, isClaimed, card }: SingleRight) {
  return (
    <>
      <Picture source={banner} placeholder={null} style={styles.banner} />
      {isClaimed ? (
        <Card style={styles.card}>
          <SumLine label="您的卡片:" value={card.name} />
          {card.number ? (
            <>
              <SumLine label="卡号:" value={card.number} tone="accentText" />
              <SumLine label="密码:" value={card.password} tone="accentText" />
            </>
          ) : (
            <AppText size="body" tone="accentText">
              正在发放中,敬请期待
            </AppText>
          )}
        </Card>
      ) : null}
      <AutoHeightImage source={lowerImage} style={styles.picture} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width },
  banner: { width, height: fixPt(115), backgroundColor: color.memberCard },
  card: { marginTop: room.m },
});
