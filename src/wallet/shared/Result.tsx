import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color, room } from '../../components/kit/theme';

type Props = { title: string; picture?: number; heading: string; children?: ReactNode };

/** What became of a withdrawal, in place of its form. */
export function Result({ title, picture = done(), heading, children }: Props) {
  return (
    <View style={styles.page}>
      <NavBar title={title} />
      <ScrollView contentContainerStyle={styles.content}>
        <Picture source={picture} style={styles.picture} contentFit="contain" />
        <AppText size="figure" style={styles.heading}>
          {heading}
        </AppText>
        {children}
      </ScrollView>
    </View>
  );
}

const done = () => require('../../resource/imgs/successIcon.png') as number;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  content: { alignItems: 'center', gap: room.s, paddingTop: 64, paddingHorizontal: room.xl, paddingBottom: room.xl },
  heading: { textAlign: 'center' },
  picture: { width: 162, height: 126, marginBottom: room.m },
});
