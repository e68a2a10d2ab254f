/*
 * Presents the card offer and lets the applicant go on once the terms are accepted. `TermsModel`
 * holds two independent flags, one for the tick and one for the dialog. Reading the terms doesn't
 * tick the box, and ticking doesn't require the dialog to have been opened.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { CloseHeader } from '../../components/bars/CloseHeader';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { CheckBox } from '../../components/forms/CheckMark';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { terms } from './terms';
import { WizardPage } from './WizardPage';

class TermsModel {
  /**
   * Starts unticked, so consent takes a tap of its own.
   */
  isChecked = false;
  showsTerms = false;

  constructor(private readonly needs: Pick<ScreenContext, 'HUD' | 'navigator'>) {
    makeModel(this);
  }

  check(): void {
    this.isChecked = !this.isChecked;
  }

  /**
   * Serves both the link that opens the dialog and the two ways of closing it.
   */
  toggleTerms(): void {
    this.showsTerms = !this.showsTerms;
  }

  /**
   * Pushes without params, as there is no application record at this point. Without the tick the
   * page stays and a toast asks for consent.
   */
  next(): void {
    const { HUD, navigator } = this.needs;
    if (this.isChecked) navigator.push('DUVASecond');
    else HUD.showOnTop('请先阅读并同意信用卡申请条款');
  }
}

export const TermsScreen = defineScreen({
  model: (context) => new TermsModel(context),
  // The model's methods are passed as bare callbacks, so they depend on being bound to the model.
  view: ({ model }) => (
    <WizardPage next={{ title: '确认申请', onPress: model.next }}>
      <Picture source={require('../../resource/imgs/member/creditCard.png') as number} style={styles.card} />
      <AppText size="title" style={styles.promise}>
        申办Brantis联名信用卡，最高可享<Figure>10</Figure>万额度并赠送<Figure>100</Figure>元酒店代金券
      </AppText>
      <View style={styles.terms}>
        <CheckBox checked={model.isChecked} label="同意信用卡申请条款" onPress={model.check} />
        <Touch hitSlop={13} onPress={model.toggleTerms}>
          <AppText size="note" tone="accentText">
            同意《信用卡申请条款》
          </AppText>
        </Touch>
      </View>
      <Dialog visible={model.showsTerms} onClose={model.toggleTerms} style={styles.dialog}>
        <CloseHeader title="申请须知" onClose={model.toggleTerms} />
        <Scroll style={styles.text} contentContainerStyle={styles.words}>
          <AppText size="note" tone="soft">
            {terms}
          </AppText>
        </Scroll>
      </Dialog>
    </WizardPage>
  ),
});

/**
 * Nested inside the sentence, so the number flows with the words and changes just its tone. JSX
 * text such as 10 arrives as a string, which fits the type of `children`.
 */
function Figure({ children }: { children: string }) {
  return <AppText tone="accentText">{children}</AppText>;
}

/**
 * The card's height follows from its width: 345 wide gives 215 high. In the dialog, `text` doesn't
 * grow but may shrink, so short terms keep the dialog small, and long ones scroll once it reaches
 * 70% of the height.
 */
const styles = StyleSheet.create({
  // Without a width, phones take the margins above and below off it.
  card: { width: width - 2 * room.xxl, aspectRatio: 690 / 430, marginHorizontal: room.xxl, marginVertical: room.m },
  promise: { marginHorizontal: room.xl, marginTop: room.m, textAlign: 'center' },
  terms: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: room.l },
  dialog: { maxHeight: '70%' },
  text: { flexGrow: 0, flexShrink: 1 },
  words: { paddingHorizontal: room.l, paddingBottom: room.xl },
});
