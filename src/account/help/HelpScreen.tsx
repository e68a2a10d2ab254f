import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HelpCenterApi } from '../../core/api/shopPaths';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { readCatalog, type Category, type HelpCatalog, type Question } from './helpCatalog';

/** Only loads and shows, so a loader is all the model it needs. */
export const HelpScreen = defineScreen({
  model: (context) =>
    new Loader(context, { ask: (api) => api.get(LunvikShopBaseUrl + HelpCenterApi), read: readCatalog, member: true }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="帮助中心">
      {(catalog) => <Catalog catalog={catalog} />}
    </LoadFrame>
  ),
});

function Catalog({ catalog }: { catalog: HelpCatalog }) {
  const navigator = useNavigator();
  const open = ({ id }: Question) => navigator.push('helpDetail', { id });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <AppText style={styles.title}>猜您想问</AppText>
        {catalog.suggested.map((question) => (
          <Touch key={question.id} style={styles.suggested} onPress={() => open(question)}>
            <AppText numberOfLines={1} style={styles.question}>
              {question.text}
            </AppText>
            <Picture source={pictures.arrowRight} style={styles.arrow} contentFit="contain" />
          </Touch>
        ))}
      </View>
      <View style={styles.card}>
        <AppText style={styles.title}>帮助中心</AppText>
        {catalog.categories.map((category) => (
          <CategoryRow key={category.name} category={category} onOpen={open} />
        ))}
      </View>
    </ScrollView>
  );
}

function CategoryRow({ category, onOpen }: { category: Category; onOpen: (question: Question) => void }) {
  return (
    <View style={styles.category}>
      <View style={styles.label}>
        <Picture source={category.logo} style={styles.logo} />
        <AppText numberOfLines={1} style={styles.name}>
          {category.name}
        </AppText>
      </View>
      <View style={styles.questions}>
        {category.questions.map((question) => (
          <Touch key={question.id} style={styles.half} onPress={() => onOpen(question)}>
            <AppText numberOfLines={1} style={styles.small}>
              {question.text}
            </AppText>
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12 },
  card: { backgroundColor: color.card, borderRadius: 12, paddingHorizontal: 16, paddingVertical: 14 },
  title: { fontSize: 17, fontWeight: '600', color: color.text, marginBottom: 6 },
  suggested: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  question: { flex: 1, fontSize: 15, color: color.text },
  arrow: { width: 7, height: 12 },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  label: { width: '25%', alignItems: 'center', gap: 6, paddingRight: 12 },
  logo: { width: 32, height: 32 },
  name: { fontSize: 13, color: color.text },
  questions: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%', paddingVertical: 8, paddingRight: 10 },
  small: { fontSize: 13, color: color.soft },
});
