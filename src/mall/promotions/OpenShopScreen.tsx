import { Scroll } from '../../components/base/Scroll';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrl } from '../../core/api/hosts';
import { Nokra } from '../../core/api/mainPaths';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asRecord, asText } from '../../core/util/read';
import { launchMiniProgram } from '../../platform/miniProgram/miniProgram';

/** One picture, which leads to the sister service at WeChat. */
export const OpenShopScreen = defineScreen({
  model: (context) =>
    new Loader(context, {
      ask: (api) => api.get(BaseUrl + Nokra),
      read: ({ data }) => asText(asRecord(data).image),
    }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="一键开店赚">
      {(picture) => (
        <Scroll flush>
          <Touch
            accessibilityLabel="一键开店赚"
            activeOpacity={0.9}
            onPress={() => void launchMiniProgram(settings.nokraMiniProgramId, '')}
          >
            <AutoHeightImage source={picture} style={{ width }} />
          </Touch>
        </Scroll>
      )}
    </LoadFrame>
  ),
});
