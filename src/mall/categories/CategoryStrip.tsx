import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll, type ScrollHandle } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { color, type } from '../../components/kit/theme';
import type { CategoriesModel } from './CategoriesModel';

export const CategoryStrip = observer(function CategoryStrip({ model }: { model: CategoriesModel }) {
  const { categoryId, categories } = model;
  const strip = useRef<ScrollHandle>(null);
  const places = useRef(new Map<string, number>());

  // The chosen category comes to the middle, so that its neighbours can be reached.
  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(0, (places.current.get(categoryId) ?? 0) - width / 2), animated: true });
  }, [categoryId]);

  return (
    <View style={styles.strip}>
      <Scroll ref={strip} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {categories.value?.map((category) => {
          const chosen = category.cateId === categoryId;
          return (
            <Touch
              key={category.cateId}
              accessibilityRole="tab"
              aria-selected={chosen}
              style={styles.category}
              onLayout={({ nativeEvent: { layout } }) => places.current.set(category.cateId, layout.x + layout.width / 2)}
              onPress={() => model.chooseCategory(category)}
            >
              <AppText style={[styles.name, chosen && styles.chosenName]}>{category.cateName}</AppText>
              <View style={[styles.underline, chosen && styles.chosenUnderline]} />
            </Touch>
          );
        })}
      </Scroll>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { height: 42, backgroundColor: color.card },
  row: { paddingHorizontal: 6 },
  category: { height: 42, paddingHorizontal: 11, alignItems: 'center', justifyContent: 'center' },
  name: { ...type.body, color: color.soft },
  chosenName: { fontWeight: '600', color: color.active },
  underline: { position: 'absolute', bottom: 3, width: 20, height: 3, borderRadius: 1.5 },
  chosenUnderline: { backgroundColor: color.buy },
});
