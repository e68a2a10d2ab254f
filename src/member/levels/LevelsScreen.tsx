import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card, SectionHead } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { MemberLevelExplainUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asColor, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';
import { RightPage } from '../shared/RightPage';

function readLevels(reply: Json) {
  const { level, levelList, explain } = asRecord(reply.data);
  const { name, available } = asRecord(level);
  return {
    name: asText(name),
    stamps: asText(available),
    levels: asRecords(levelList).map((one) => ({
      icon: asText(one.icon),
      color: asColor(one.color),
      name: asText(one.name),
      explain: asTexts(one.explain),
    })),
    notes: asRecords(explain).map((note) => ({ name: asText(note.name), text: asText(note.text) })),
  };
}

/** What levels and stamps are, and how the member stands. */
export const LevelsScreen = defineScreen({
  model: (context) =>
    new Loader(context, { ask: (api) => api.get(BaseUrl + MemberLevelExplainUrl), read: readLevels, member: true, renews: true }),
  view: ({ model }) => (
    <RightPage loader={model} title="会员等级及zav说明">
      {({ name, stamps, levels, notes }) => (
        <>
          <Card>
            <View style={styles.line}>
              <AppText size="body">当前等级：</AppText>
              <AppText size="title" style={[styles.own, { color: levels.find((level) => level.name === name)?.color }]}>
                {name}
              </AppText>
              <AppText size="body">剩余</AppText>
              <Picture
                source={require('../../resource/imgs/memberLineIcon.png') as number}
                style={styles.stamp}
                contentFit="contain"
              />
              <AppText size="body">
                x<AppText size="title">{stamps}</AppText>个
              </AppText>
            </View>
          </Card>
          {notes.length > 0 ? (
            <Card style={styles.notes}>
              {notes.map((note, index) => (
                <View key={index} style={styles.note}>
                  <AppText size="body" bold>
                    {note.name}
                  </AppText>
                  <AppText size="note" tone="soft">
                    {note.text}
                  </AppText>
                </View>
              ))}
            </Card>
          ) : null}
          <View style={styles.head}>
            <SectionHead title="会员等级:" />
          </View>
          <Card flush>
            <Rows>
              {levels.map((level, index) => (
                <View key={index} style={styles.level}>
                  <Picture source={level.icon} style={styles.badge} />
                  <View style={styles.words}>
                    <AppText size="body" bold style={{ color: level.color }}>
                      {level.name}
                    </AppText>
                    {level.explain.map((line, place) => (
                      <AppText key={place} size="note" tone="soft">
                        {line}
                      </AppText>
                    ))}
                  </View>
                </View>
              ))}
            </Rows>
          </Card>
        </>
      )}
    </RightPage>
  ),
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  own: { flex: 1 },
  stamp: { width: 24, height: 24 },
  notes: { gap: room.m },
  note: { gap: room.xs },
  head: { marginHorizontal: room.l },
  level: { flexDirection: 'row', gap: room.m, padding: room.l },
  badge: { width: 50, height: 50 },
  words: { flex: 1, gap: 2 },
});
