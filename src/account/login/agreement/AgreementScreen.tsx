/*
 * Shows the service agreement as a page of its own, with a navigation bar above the scrolling
 * text. It shares heading and body with the dialog, but here the heading lies inside the scroll
 * and moves away with the text.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { AppText } from '../../../components/base/AppText';
import { NavBar } from '../../../components/bars/NavBar';
import { color, type } from '../../../components/kit/theme';
import { defineScreen } from '../../../core/screen/defineScreen';
import { AgreementBody } from './AgreementBody';
import { agreementHeading } from './agreementText';

export const AgreementScreen = defineScreen({
  view: () => (
    <View style={styles.page}>
      <NavBar title="服务协议" />
      <Scroll contentContainerStyle={styles.text}>
        <AppText style={styles.heading}>{agreementHeading}</AppText>
        <AgreementBody />
      </Scroll>
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  text: { paddingHorizontal: 12, paddingTop: 16, paddingBottom: 40 },
  heading: { ...type.body, color: color.text },
});
