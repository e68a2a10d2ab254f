/*
 * Draws two fixed traveller cards with the same text and a button that opens the traveller editor.
 * Nothing is loaded or passed in, and the check marks are simply drawn as checked.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { CheckMark } from '../../components/forms/CheckMark';
import { room } from '../../components/kit/theme';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';

/**
 * A component of its own because useNavigator is a hook and has to run inside one; the view itself
 * then needs no hook.
 */
const Add = () => {
  const navigator = useNavigator();
  // Pushed without params, so the editor gets no traveller to change and no `refresh` to call.
  return <PrimaryButton title="添加" style={styles.button} onPress={() => navigator.push('addTravelInfomation')} />;
};

/** Shows what travellers will look like; the member's own stand in the book of travellers. */
export const SampleTravellersScreen = defineScreen({
  // The numbers 1 and 2 serve only as React keys.
  view: () => (
    <Page title="出行人信息">
      <ScrollView contentContainerStyle={styles.cards}>
        {[1, 2].map((place) => (
          <Card key={place} style={styles.card}>
            <View style={styles.words}>
              <AppText size="title">王芳</AppText>
              <AppText size="note" tone="soft">
                身份证：330***********26
              </AppText>
              <AppText size="note" tone="soft">
                手机号：138****0001
              </AppText>
            </View>
            <CheckMark checked />
          </Card>
        ))}
      </ScrollView>
      <PageFoot>
        <Add />
      </PageFoot>
    </Page>
  ),
});

/**
 * `words` takes the free width and so pushes the check mark to the right edge of the card.
 */
const styles = StyleSheet.create({
  cards: { paddingTop: room.m },
  card: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
  button: { flex: 1 },
});
