/*
 * Loads the address of one picture and shows it at full width in a scrolling page, its height
 * following from the picture.
 */
import { Scroll } from '../../components/base/Scroll';
import { color } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { drawRules } from './consumerDraws';

/** How to take part, as one long picture. */
export const DrawRulesScreen = defineScreen({
  model: drawRules,
  // The frame calls this function with the address alone, since the loader reads the reply down to
  // that single text.
  view: ({ model }) => (
    <LoadFrame loader={model} backgroundColor={color.card}>
      {(picture) => (
        <Scroll flush>
          <AutoHeightImage source={picture} style={{ width: '100%' }} />
        </Scroll>
      )}
    </LoadFrame>
  ),
});
