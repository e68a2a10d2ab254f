import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { BarFrame } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { SideMenu } from '../../components/filters/SideMenu';
import { SearchField } from '../../components/forms/SearchField';
import { color, corner, room } from '../../components/kit/theme';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { JdCatalogue } from './JdCatalogue';

export const JdCatalogueScreen = defineScreen({
  model: (context) => new JdCatalogue(context),
  view: ({ model }) => (
    <View style={styles.page}>
      <BarFrame isWide rowStyle={styles.bar} style={styles.card} rightElment={<ShareButton share={model.share} />}>
        <Touch accessibilityLabel="搜索京东自营商品" style={styles.search} onPress={model.search}>
          <SearchField>
            <AppText size="note" tone="hint">
              搜索京东自营商品
            </AppText>
          </SearchField>
        </Touch>
      </BarFrame>
      <LoadFrame loader={model.categories} bar={null}>
        {(categories) => (
          <SideMenu whole sections={categories.map(({ name }) => name)} current={model.current} onSection={model.choose}>
            <LoadFrame loader={model.groups} bar={null} backgroundColor={color.card}>
              {(groups) => (
                <Scroll contentContainerStyle={styles.groups}>
                  {groups.map((group) => (
                    <View key={group.id}>
                      <AppText size="body" bold>
                        {group.name}
                      </AppText>
                      <View style={styles.entries}>
                        {group.entries.map((entry) => (
                          <Touch key={entry.id} style={styles.entry} onPress={() => model.open(group, entry)}>
                            <Picture source={entry.picture} style={styles.picture} />
                            <AppText size="note" numberOfLines={2} style={styles.name}>
                              {entry.name}
                            </AppText>
                          </Touch>
                        ))}
                      </View>
                    </View>
                  ))}
                </Scroll>
              )}
            </LoadFrame>
          </SideMenu>
        )}
      </LoadFrame>
      <ShareSheets share={model.share} />
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  card: { backgroundColor: color.card },
  bar: { paddingRight: room.m, borderBottomWidth: 1, borderBottomColor: color.line },
  search: { flex: 1, flexDirection: 'row', marginRight: room.s },
  groups: { padding: room.l, gap: room.l },
  entries: { marginTop: room.m, flexDirection: 'row', flexWrap: 'wrap', rowGap: room.m },
  entry: { width: '33.3%', alignItems: 'center', gap: 6 },
  picture: { width: 62, height: 62, borderRadius: corner.inner },
  name: { paddingHorizontal: 2, textAlign: 'center' },
});
