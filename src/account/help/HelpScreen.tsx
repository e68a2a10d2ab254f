/*
 * Lists the help questions, first the suggested ones and then those grouped by category. The
 * loader fetches the reply and readCatalog turns it into a HelpCatalog, which the frame passes to
 * Catalog. A press on a question, in either card, ends in the same open function, which pushes the
 * detail page.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HelpCenterApi } from '../../core/api/shopPaths';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { readCatalog, type Category, type HelpCatalog, type Question } from './helpCatalog';

/** Only loads and shows, so a loader is all the model it needs. */
export const HelpScreen = defineScreen({
  // The loader itself serves as the model, so the view hands model straight to LoadFrame.
  model: (context) =>
    new Loader(context, { ask: (api) => api.get(LunvikShopBaseUrl + HelpCenterApi), read: readCatalog, member: true }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="帮助中心">
      {(catalog) => <Catalog catalog={catalog} />}
    </LoadFrame>
  ),
});

/**
 * Being a component lets this call useNavigator; a hook has no place in the plain render callback
 * above.
 */
function Catalog({ catalog }: { catalog: HelpCatalog }) {
  const navigator = useNavigator();
  // Only the id travels to the detail page, which fetches the question and its answer again by
  // that id.
  const open = ({ id }: Question) => navigator.push('helpDetail', { id });
  // Keys need to be unique only within one list, so a question may be suggested and also stand in
  // a category. Categories have no id and are keyed by name, so two with the same name would
  // clash.
  return (
    <Scroll>
      <Card flush title="猜您想问">
        <Rows>
          {catalog.suggested.map((question) => (
            <Row key={question.id} title={question.text} onPress={() => open(question)} />
          ))}
        </Rows>
      </Card>
      <Card flush title="帮助中心">
        <Rows>
          {catalog.categories.map((category) => (
            <CategoryRow key={category.name} category={category} onOpen={open} />
          ))}
        </Rows>
      </Card>
    </Scroll>
  );
}

/**
 * One category: logo and name on the left, its questions in two columns on the right. Three
 * questions give a full line and a half one; with none, only the label is left.
 */
function CategoryRow({ category, onOpen }: { category: Category; onOpen: (question: Question) => void }) {
  return (
    <View style={styles.category}>
      <View style={styles.label}>
        <Picture source={category.logo} style={styles.logo} />
        <AppText size="note" numberOfLines={1}>
          {category.name}
        </AppText>
      </View>
      <View style={styles.questions}>
        {category.questions.map((question) => (
          <Touch key={question.id} style={styles.half} onPress={() => onOpen(question)}>
            <AppText size="note" tone="soft" numberOfLines={2}>
              {question.text}
            </AppText>
          </Touch>
        ))}
      </View>
    </View>
  );
}

/**
 * The label keeps its 64 and the questions take the rest of the row. Each question is half of that
 * rest, padding included, so two fit on a line before it wraps.
 */
const styles = StyleSheet.create({
  category: { flexDirection: 'row', alignItems: 'center', paddingVertical: room.m, paddingHorizontal: room.l },
  label: { width: 64, alignItems: 'center', gap: room.xs, marginRight: room.m },
  logo: { width: 32, height: 32 },
  questions: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%', minHeight: 44, justifyContent: 'center', paddingVertical: room.xs, paddingRight: room.s },
});
