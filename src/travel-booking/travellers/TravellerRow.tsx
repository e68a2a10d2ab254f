import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Tag } from '../../components/base/Tag';
import { Touch } from '../../components/base/Touch';
import { PersonRow } from '../../components/cards/PersonRow';
import { CheckMark } from '../../components/forms/CheckMark';
import { color, corner, room } from '../../components/kit/theme';
import { SwipeRow } from '../../components/lists/SwipeRow';
import { paperLine, type Tourist } from '../shared/tourist';
import type { TravellerPickerModel } from './TravellerPickerModel';

type Props = { tourist: Tourist; model: TravellerPickerModel };

/** Chosen by a tap, deleted by a swipe. */
export const TravellerRow = observer(function TravellerRow({ tourist, model }: Props) {
  const { touristId, name, touristTypeName, isSelf, tel } = tourist;
  const checked = model.isChosen(tourist);
  const remove = (
    // Who comes by keyboard cannot draw the row aside.
    <Touch
      accessibilityLabel={`删除${name}`}
      style={styles.delete}
      onFocus={() => model.open(touristId, true)}
      onPress={() => void model.remove(tourist)}
    >
      <AppText size="body" tone="white">
        删除
      </AppText>
    </Touch>
  );
  return (
    <SwipeRow
      isOpen={model.openRow === touristId}
      onOpen={(isOpen) => model.open(touristId, isOpen)}
      action={remove}
      actionWidth={80}
      style={styles.card}
    >
      <View style={styles.row}>
        <View style={styles.person}>
          <PersonRow
            avatar={<CheckMark checked={checked} />}
            checked={checked}
            name={name}
            tags={<AppText size="note" tone="hint">{`(${touristTypeName})`}</AppText>}
            aside={isSelf ? <Tag>本人</Tag> : null}
            notes={[paperLine(tourist), `联系电话:${tel}`]}
            onPress={() => model.toggle(tourist)}
          />
        </View>
        <Touch accessibilityLabel={`编辑${name}`} style={styles.edit} onPress={() => model.edit(tourist)}>
          <Icon name="pencil" size={18} tone="soft" />
        </Touch>
      </View>
    </SwipeRow>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: room.m, marginBottom: room.s, borderRadius: corner.card },
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: color.card },
  person: { flex: 1 },
  edit: {
    width: 52,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderLeftColor: color.line,
  },
  delete: { flex: 1, backgroundColor: color.buy, alignItems: 'center', justifyContent: 'center' },
});
