import { observer } from 'mobx-react-lite';

import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { ExpertHeader, ExpertHeaderRoom } from '../../travel/shared/ExpertHeader';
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
  const { posts } = model;
  const profile = model.profile.value;
  return (
    <>
      {profile?.name ? (
        <ExpertHeader
          expert={profile}
          action={
            <PrimaryButton
              small
              kind={profile.isFollowed ? 'quiet' : 'main'}
              title={profile.isFollowed ? '已关注' : '关注'}
              busy={model.following.busy}
              onPress={() => void model.follow()}
            />
          }
        />
      ) : null}
      {model.profile.state === 'loading' && model.params.leaderId > 0 ? <ExpertHeaderRoom /> : null}
      <KindTabs tabs={homeTabs} kind={posts.kind} onChoose={model.choose} />
    </>
  );
});
