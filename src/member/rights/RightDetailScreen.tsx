import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { Picture } from '../../components/base/Picture';
import { width as screenWidth } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { LoadedPage } from '../../components/html/LoadedPage';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asColor, asWebAddress } from '../../core/util/read';

const webPage = 7;

type Right = { type: number; imageUrl?: string; text: string; color?: string; width: number; height: number };

/** One right of the members, explained in a long picture or on a page of the operator. */
export const RightDetailScreen = defineScreen({
  params: {
    type: param.number(),
    imageUrl: asWebAddress,
    text: param.text(),
    color: asColor,
    width: param.number(),
    height: param.number(),
  },
  model: (_context, right: Right) => right,
  view: ({ model: right }) => (
    <View style={styles.page}>
      <NavBar title={right.text} />
      <View style={styles.page}>
        <Content {...right} />
      </View>
    </View>
  ),
});

function Content({ type, imageUrl, color, width, height }: Right) {
  if (!imageUrl) return <NoDataView />;
  if (type === webPage) return <LoadedPage url={imageUrl} scripts={false} />;
  return (
    <Scroll flush style={{ backgroundColor: color }}>
      {width > 0 && height > 0 ? (
        <Picture
          source={imageUrl}
          placeholder={null}
          style={{ width: screenWidth, height: (height * screenWidth) / width }}
          contentFit="fill"
        />
      ) : (
        <AutoHeightImage source={imageUrl} style={{ width: screenWidth }} />
      )}
    </Scroll>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
