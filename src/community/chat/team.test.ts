import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { TeamModel } from './TeamModel';

async function openTeam(relation = 0) {
  const app = createTestApp();
  app.logIn();
  const team = new TeamModel(app.openScreen('TeamListPage'), relation);
  team.start();
  await settled();
  const asked = () => app.operator.callsTo('getChatMemberListV2').map(({ path }) => path.split('V2/')[1]);
  return { app, team, asked };
}

test('a search goes on with its matches, and a pull shows everybody again', async () => {
  const { team, asked } = await openTeam(1);
  team.type('13');
  team.search();
  await settled();
  await team.pager.loadMore();
  expect(team.keyword).toBe('');
  team.refresh();
  await settled();
  expect(asked()).toEqual(['1/0/1/10', '1/13/1/10', '1/13/2/10', '1/0/1/10']);
});

test('who comes back from a talk far down finds the list as it was; a search makes room for everybody', async () => {
  const { app, team, asked } = await openTeam();
  await team.pager.loadMore();
  app.events.emit('setReaded');
  await settled();
  expect(team.pager.rows).toHaveLength(20);
  team.type('13');
  team.search();
  await settled();
  app.events.emit('setReaded');
  await settled();
  expect(asked().at(-1)).toBe('0/0/1/10');
});

test('all also means those who are still to come, until one is left out', async () => {
  const { app, team } = await openTeam();
  team.pickAll();
  await team.pager.loadMore();
  expect(team.picked).toHaveLength(20);
  team.pick(team.pager.rows[3]!);
  expect([team.picksAll, team.hasPicks]).toEqual([false, true]);
  team.writeToPicked();
  expect(app.stack.top).toMatchObject({ id: 'ChatRoomPage', params: { type: 2, targets: { length: 19 } } });
});

test.each([
  ['a new list', async (team: TeamModel) => (team.refresh(), settled())],
  ['a search under way', async (team: TeamModel) => team.search()],
])('a message to several needs somebody to go to: %s', async (_, ask) => {
  const { app, team } = await openTeam();
  team.pick(team.pager.rows[0]!);
  await ask(team);
  expect(team.hasPicks).toBe(true);
  team.writeToPicked();
  expect([app.HUD.text, app.stack.top.id]).toEqual(['请至少选择一个用户', 'TeamListPage']);
});
