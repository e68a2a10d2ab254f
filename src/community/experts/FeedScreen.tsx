import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { Carousel } from '../../components/pictures/Carousel';
import { defineScreen } from '../../core/screen/defineScreen';
import { FeedModel, feedTabs } from './FeedModel';
import { PostRow } from './PostRow';
import { KindTabs } from '../shared/KindTabs';

export const FeedScreen = defineScreen({
  model: (context) => new FeedModel(context),
  view: ({ model }) => (
    <Page title="Mirel达人">
      <PagedList
        pager={model.posts.pager}
        gap={room.s}
        header={<Header model={model} />}
        renderRow={(post) => <PostRow post={post} posts={model.posts} />}
      />
    </Page>
  ),
});

const size = { width, height: Math.round(width * 0.32) };

const Header = observer(function Header({ model }: { model: FeedModel }) {
  const { banners, posts } = model;
  return (
    <>
      {banners.state === 'loading' ? <View style={size} /> : null}
      {banners.value?.length ? (
        <Carousel
          data={banners.value}
          {...size}
          dots={false}
          renderItem={(banner) => (
            <Touch accessibilityLabel="活动" activeOpacity={1} onPress={() => model.openBanner(banner)}>
              <Picture source={banner.picture} style={size} />
            </Touch>
          )}
        />
      ) : null}
      <KindTabs tabs={feedTabs} kind={posts.kind} onChoose={posts.choose} />
    </>
  );
});
