import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';

type Props = { title: string; onPress: () => void; busy?: boolean; outline?: boolean };

/** Something to do with an order; the next step is filled, the rest outlined. */
export function OrderButton({ outline, ...props }: Props) {
  return <PrimaryButton small kind={outline ? 'second' : 'main'} style={styles.button} {...props} />;
}

const styles = StyleSheet.create({ button: { height: 34, minWidth: 88, paddingHorizontal: 16 } });
