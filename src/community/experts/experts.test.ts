import { feed } from '../../../operator/community/experts/Feed';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { FeedModel } from './FeedModel';
import { ExpertPageModel } from './ExpertPageModel';
import { PostKind, readPost } from './post';
import { PostDetailModel, type HandBack } from './PostDetailModel';

const isMember = true;

async function openFeed(asMember = isMember) {
  const app = createTestApp();
  if (asMember) app.logIn();
  const model = new FeedModel(app.openScreen('leaderPage'));
  model.start();
  await settled();
  model.posts.choose(PostKind.article);
  await settled();
  const row = (pk: string | number = model.posts.pager.rows[0]!.pk) => model.posts.pager.rows.find((post) => post.pk === pk)!;
  return { app, model, row };
}

/** The article that the feed or a home has just opened. */
async function openArticle({ app }: Awaited<ReturnType<typeof openFeed>>) {
  const { id, renderRefresh, indexList } = app.stack.top.params as { id: number; renderRefresh: HandBack; indexList: number };
  const context = app.openScreen('daRenRaidersDetails');
  const model = new PostDetailModel(context, { id: String(id), renderRefresh, indexList });
  model.start();
  await settled();
  const close = async () => {
    context.life.end();
    app.stack.back();
    app.stack.back();
    await settled();
  };
  return { model, close };
}

test('a like in a post, also one opened from its author, is the same in the feed', async () => {
  const opened = await openFeed();
  const { app, model, row } = opened;
  const { pk, likes } = row();
  model.posts.open(row());
  const first = await openArticle(opened);
  await first.model.like(first.model.detail.value!);
  await first.close();
  expect(row(pk)).toMatchObject({ isLiked: true, likes: likes + 1 });

  const { leaderId, name, mid } = row(pk);
  const homeContext = app.openScreen('DaRenHomePage');
  const home = new ExpertPageModel(homeContext, { leaderId, userName: name, mid });
  home.start();
  await settled();
  const atHome = home.posts.pager.rows.find((post) => post.pk === pk)!;
  expect(atHome).toMatchObject({ isLiked: true, likes: likes + 1 });
  home.posts.open(atHome);
  const second = await openArticle(opened);
  await second.model.like(second.model.detail.value!);
  await second.close();
  homeContext.life.end();
  await settled();
  expect(row(pk)).toMatchObject({ isLiked: false, likes });
});

test('two quick taps are one like', async () => {
  const { app, model, row } = await openFeed();
  const { pk, likes } = row();
  const release = app.operator.switches.hold('clickLike');
  void model.posts.like(row());
  void model.posts.like(row());
  release();
  await until(() => row(pk).isLiked);
  await settled();
  expect([row(pk).likes, app.operator.callsTo('clickLike')]).toEqual([likes + 1, [expect.anything()]]);
});

test.each([
  ['lost', { lost: true }],
  ['never sent', { offline: true }],
] as const)('a like that was %s stands as the server says, and the next tap does not turn it back', async (_, fault) => {
  const { app, model, row } = await openFeed();
  const { pk, likes } = row();
  app.operator.switches.set('clickLike', fault, { times: 1 });
  app.operator.switches.set('getProductList', { offline: true }, { times: 1 });
  await model.posts.like(row());
  expect(row(pk).isLiked).toBe(false);
  await model.posts.like(row(pk));
  expect(row(pk)).toMatchObject({ isLiked: true, likes: likes + 1 });
  expect(app.operator.callsTo('clickLike')).toHaveLength(1);
});

test('an author who is no expert has their posts on their page too', async () => {
  const { app, model } = await openFeed();
  const { leaderId, name, mid } = model.posts.pager.rows.find((post) => post.leaderId === 0)!;
  const home = new ExpertPageModel(app.openScreen('DaRenHomePage'), { leaderId, userName: name, mid });
  home.start();
  await settled();
  expect(home.posts.pager.rows.map((post) => post.mid)).toEqual([mid]);
});

test('the rows are those of the tab on show', async () => {
  const { app, model } = await openFeed();
  const release = app.operator.switches.hold('getProductList');
  model.posts.choose(PostKind.line);
  model.posts.choose(PostKind.goods);
  release();
  await settled();
  expect(new Set(model.posts.pager.rows.map(({ kind }) => kind))).toEqual(new Set([PostKind.goods]));
});

test('visitors see the posts, and log in to like or follow', async () => {
  const { app, model, row } = await openFeed(false);
  void model.posts.like(row());
  expect([app.stack.top.id, app.HUD.text]).toEqual(['login', '']);
  app.stack.back();
  void model.posts.follow(row());
  expect([app.stack.top.id, app.HUD.text]).toEqual(['login', '请先登录']);
});

test('an author is followed, and no longer', async () => {
  const { app, model, row } = await openFeed();
  const { pk, mid, isFollowed } = row();
  const follows = () => app.operator.state.get(feed).follows(app.operator.state.members.byId(10_001), Number(mid));
  for (const expected of [!isFollowed, isFollowed]) {
    await model.posts.follow(row(pk));
    expect([row(pk).isFollowed, follows()]).toEqual([expected, expected]);
  }
});

test('a kind that is sent as text is none', () => expect(readPost({ product_type: '3' }).kind).toBe(0));
