import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { CheckMark } from '../../components/forms/CheckMark';
import { room } from '../../components/kit/theme';
import type { TripFormModel } from './TripFormModel';

/** Where to get on: one, or none. */
export const BoardingPoints = observer(function BoardingPoints({ model }: { model: TripFormModel }) {
  const { points, shownPoints, isShowAll, chosenPoint } = model;
  if (points.length === 0) return null;
  return (
    <Card flush title="上车地点">
      <Rows>
        {shownPoints.map((point) => {
          const checked = point === chosenPoint;
          return (
            <Touch
              key={point.departTime + point.departPlace}
              accessibilityRole="checkbox"
              aria-checked={checked}
              style={styles.row}
              onPress={() => model.choosePoint(point)}
            >
              <View style={styles.words}>
                <AppText size="body">{`发车：${point.departTime}${point.departPlace}`}</AppText>
                <AppText size="note" tone="soft">{`返回：${point.backPlace}`}</AppText>
                <AppText size="note" tone="soft">{`备注：${point.departRemark}`}</AppText>
              </View>
              <CheckMark checked={checked} />
            </Touch>
          );
        })}
        {points.length > 1 ? (
          <Touch style={styles.all} onPress={model.toggleAll}>
            <AppText size="note" tone="soft">
              {isShowAll ? '收起' : '查看全部'}
            </AppText>
            <Icon name={isShowAll ? 'chevron-up' : 'chevron-down'} size={14} tone="soft" />
          </Touch>
        ) : null}
      </Rows>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: room.m, paddingHorizontal: room.l, paddingVertical: room.m },
  words: { flex: 1, gap: 2 },
  all: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: room.xs },
});
