import { observer } from 'mobx-react-lite';

import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { ExpertHeader } from '../../travel/shared/ExpertHeader';
import { homeTabs, ExpertPageModel } from './ExpertPageModel';
import { PostRow } from './PostRow';
import { KindTabs } from '../shared/KindTabs';

export const ExpertPageScreen = defineScreen({
  params: { leaderId: param.number(), userName: param.text(), mid: asId },
  model: (context, params) => new ExpertPageModel(context, params),
  view: ({ model }) => (
    <Page title={model.params.userName}>
      <PagedList
        pager={model.posts.pager}
        gap={room.s}
        header={<Header model={model} />}
        renderRow={(post) => <PostRow post={post} posts={model.posts} atHome />}
      />
    </Page>
  ),
});

const Header = observer(function Header({ model }: { model: ExpertPageModel }) {
  const { isExpert, posts, profile } = model;
  const isFollowed = profile.value?.isFollowed;
  return (
    <>
      {isExpert ? (
        <ExpertHeader
          profile={profile}
          action={
            <PrimaryButton
              small
              kind={isFollowed ? 'quiet' : 'main'}
              title={isFollowed ? '已关注' : '关注'}
              busy={model.following.busy}
              onPress={() => void model.follow()}
            />
          }
        />
      ) : null}
      <KindTabs tabs={homeTabs} kind={posts.kind} onChoose={model.choose} />
    </>
  );
});
