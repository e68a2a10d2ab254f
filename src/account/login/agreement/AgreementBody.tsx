/*
 * Shows the service agreement as one text, its lines joined once when the component mounts and
 * kept for later renders.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { color, type } from '../../../components/kit/theme';
import { agreementLines } from './agreementText';

export function AgreementBody() {
  const [text] = useState(() => agreementLines().join('\n'));
  return <AppText style={styles.text}>{text}</AppText>;
}

const styles = StyleSheet.create({
  text: { marginVertical: 12, ...type.body, color: color.text },
});
