import { expect, it, onTestFinished } from 'vitest';
import { startWorld } from '../..';
import { clanWith, memberOf } from '../../game/clans';
import { personOf, residents } from '../../game/neighbours';
import { Console } from '../../http/Console';
import { rowsOf } from '../../sheets';

const REFUSED = 1099;
/** A clan that takes everybody at once. */
const OPEN = 3;
/** Residents of the first clan: its elder, an elite and a member. */
const [ELDER, ELITE, MEMBER] = [0, 9, 27].map((i) => residents[i].profileId);

async function meet() {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const [player, mate] = [await world.client('player'), await world.client('mate')];
  const [playerId, mateId] = ['player', 'mate'].map((account) => world.player(account, '1').profile.id);
  /** What `mate` has heard by now. */
  const heard = async (code: number) => {
    await mate.call('clanRO', 'extListRoom');
    return mate.last(code);
  };
  return { world, player, mate, playerId, mateId, heard };
}

it.each<[pos: number, method: string, args: unknown[], text: string]>([
  [1, 'kickOut', [MEMBER], '許可權不足'],
  [2, 'getApplyList', [], '許可權不足'],
  [2, 'updateClanHorn', ['你好'], '許可權不足'],
  [3, 'kickOut', [ELDER], '許可權不足'],
  [3, 'clanAppoint', [ELITE, 3], '許可權不足'],
  [3, 'changeLeader', [ELITE], '許可權不足'],
  [3, 'rename', ['雲水間'], '許可權不足'],
  [3, 'dismissClan', [], '許可權不足'],
  [3, 'updateClanHorn', ['長'.repeat(101)], '公告內容過長'],
  [3, 'replaceBadgeId', [13], '徽章不存在'],
  [3, 'approveApply', [[MEMBER]], '該申請已失效'],
  [1, 'createClan', ['雲水間', 1], '您已擁有仙盟'],
  [1, 'donateAward', [], '今日尚未捐獻，不可領取'],
  [1, 'lotteryTurn', [1], '請先洗牌'],
  [1, 'learnClanSkill', [1002], '請依次學習仙盟技能'],
])('refuses position %i its %s %j', async (pos, method, args, text) => {
  const { player, mate, mateId } = await meet();
  await player.call('clanRO', 'clanAppoint', mateId, pos);
  await mate.call('clanRO', method, ...args);
  expect(mate.last(REFUSED)).toMatchObject({ method, text });
});

it('shows the other members each change at once, and everybody the new name', async () => {
  const { world, player, mateId, playerId, heard } = await meet();
  await player.call('clanRO', 'clanAppoint', mateId, 2);
  expect(await heard(51616)).toMatchObject({ profileId: playerId, clanMemberVO: { profileId: mateId, clanPos: 2 } });
  await player.call('clanRO', 'kickOut', MEMBER);
  await player.call('clanRO', 'rename', '雲水間');
  expect(await heard(51611)).toMatchObject({ name: '雲水間', changeNameCount: 0, elite: 3, members: 8 });
  expect([ELDER, mateId, MEMBER].map((id) => personOf(world, id)?.clanName)).toEqual(['雲水間', '雲水間', '']);
});

it('takes the strength of the clan’s beasts from who leaves it, at once', async () => {
  const { world, mate } = await meet();
  const { profile } = world.player('mate', '1');
  const strong = profile.fc;
  await mate.call('clanRO', 'exitClan');
  expect(mate.last(1037)).toBe(profile.fc);
  expect(profile.fc).toBeLessThan(strong);
});

it('tells changes of the list to those who have it open, and to nobody else', async () => {
  const { player, mate, heard } = await meet();
  await mate.call('clanRO', 'exitClan');
  await mate.call('clanRO', 'getClanList');
  await player.call('clanRO', 'updateApplyFc', 5);
  expect(await heard(51602)).toMatchObject({ id: 1, applyFc: 50_000 });
  await player.call('clanRO', 'updateApplyFc', 9);
  expect(await heard(51602)).toMatchObject({ applyFc: 50_000 });
});

it('gives all who have played for long a name of their own, and counts in the next clan what was given to the last', async () => {
  const { world, mate, mateId } = await meet();
  await world.client('traveller');
  const names = world.online.map(({ profile }) => profile.name);
  expect(new Set(names).size).toBe(3);
  const givenBy = (id: number) => memberOf(clanWith(world, id)!, id)?.contribution;
  await mate.call('clanRO', 'donate', 1);
  const given = givenBy(mateId);
  expect(given).toBeGreaterThan(0);
  await mate.call('clanRO', 'exitClan');
  await mate.call('clanRO', 'applyJoin', OPEN);
  expect([clanWith(world, mateId)?.id, givenBy(mateId)]).toEqual([OPEN, given]);
});

it('lets only one of two kill a monster of the forest', async () => {
  const { world, player, mate } = await meet();
  await player.call('clanRO', 'refreshForest', 1);
  await new Console(world).press('clan', '秘境妖獸重傷', '');
  const { id: monster } = rowsOf('clanForestPoint').find(({ forestId, boss }) => forestId === 1 && !boss)!;
  for (const client of [player, mate]) await client.call('clanRO', 'forestAttack', monster);
  for (const client of [player, mate]) await client.call('fightRO', 'startFight', client.last(1108).id);
  expect(player.last(1105).actionList.at(-1)).toMatchObject({ score: 1, hurt: 100 });
  expect([mate.last(1105), mate.last(REFUSED).text]).toEqual([undefined, '據點已被擊殺！']);
});
