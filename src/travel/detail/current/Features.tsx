import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Card } from '../../../components/cards/Card';
import { ServerHtml } from '../../../components/html/ServerHtml';
import { corner, room } from '../../../components/kit/theme';
import type { Feature } from './tripText';

type Props = {
  features: Feature[];
  /** Such tours tell twice the height of their pictures. */
  isSelfOperated: boolean;
};

export function Features({ features, isSelfOperated }: Props) {
  if (features.length === 0) return null;
  return (
    <Card style={styles.card}>
      {features.map(({ title, html, pictures }, index) => (
        <View key={index} style={styles.feature}>
          {title ? (
            <AppText size="title" accessibilityRole="header">
              {title}
            </AppText>
          ) : null}
          {html ? <ServerHtml html={html} /> : null}
          {pictures.map(({ address, height }, place) => (
            <Picture
              key={place}
              source={address}
              contentFit={isSelfOperated ? 'fill' : 'contain'}
              style={[styles.picture, { height: isSelfOperated ? height / 2 : height }]}
            />
          ))}
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: room.m },
  feature: { gap: room.s },
  picture: { width: '100%', borderRadius: corner.inner },
});
