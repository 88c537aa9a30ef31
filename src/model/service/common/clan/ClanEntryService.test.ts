/*
 * Plays the ways into a clan and out of it against a simulated game world: applying, being let in,
 * founding, dismissing, leaving and being kicked. Most cases start from playAlone, which takes the
 * player out of his clan and opens the clan list. They then act through the service and compare
 * tips, prompts, dots and GameData with what the world holds.
 */
import { expect, it, onTestFinished } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { clock, runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { clan, clanPrompts, dotOf, lastQuestion, lastTip, playClan } from '../../../../../test/clan';
import { clanById } from '../../../../../world/game/clans';
import { ClanEntryService } from './ClanEntryService';

/** Of the clans that nobody plays in. */
const [PROUD, OPEN, FULL] = [2, 3, 8];

const { clanData, featureData, profile, promptData } = GameData;

/**
 * Without a clan, OPEN_CLAN leads to the clan list instead of the clan's scene, so the list is
 * there for the applications that follow.
 */
async function playAlone() {
  const game = await playClan(ClanEntryService);
  await game.flip('退出仙盟');
  await game.act(() => Facade.notify('OPEN_CLAN'));
  return game;
}

// The first three rows are turned down for the clan's own state, the last three by a result that
// is set beforehand. Result 5, for example, picks the text whose gap is filled from a constant,
// here 20.
it.each([
  [PROUD, '', '未達到戰力需求'],
  [FULL, '', '仙盟人數已滿'],
  [99, '', '仙盟不存在或已解散'],
  [1, '1', '最多只能同時申請3個仙盟'],
  [1, '5', '最多只能同時20個人申請加入仙盟'],
  [1, '7', '你已申請了該仙盟'],
])('tells why clan %i turns an application down, and ends the invitation’s dot', async (id, result, text) => {
  const game = await playAlone();
  expect(dotOf(FeatureId.CLAN)).toBe(1);
  await game.flip('下次申請的結果 (1-7)', result);
  await game.act((own) => own.applyJoin(id));
  expect([lastTip(), clanData.getAppliedNum(), dotOf(FeatureId.CLAN)]).toEqual([text, 0, 0]);
});

it('sends no fourth application until one is withdrawn', async () => {
  const game = await playAlone();
  for (const id of [1, 5, 6, 7]) await game.act((own) => own.applyJoin(id));
  // The fourth is refused before anything is sent, hence three calls for four taps.
  expect([lastTip(), game.calls.filter(([, method]) => method === 'applyJoin').length]).toEqual([
    '最多只能同時申請3個仙盟',
    3,
  ]);
  await game.act((own) => own.cancelApply(5));
  await game.act((own) => own.applyJoin(7));
  const applied = () => clanData.clanList.filter(({ apply }) => apply).map(({ id }) => id);
  expect(applied()).toEqual([1, 6, 7]);
  // It asks for more from now on, and that says nothing of who has applied.
  game.player.push(51602, { id: 6, applyFc: 20_000 });
  // The pushed record has no apply field, so the mark on clan 6 must survive the merge. The demand
  // of 20,000 is shown as 2.
  await game.settle();
  expect([applied(), clanData.getClanById(6)?.showApplyFc]).toEqual([[1, 6, 7], 2]);
});

it('leaves a prompt after an approval, whose dialog takes it off; the other applications end', async () => {
  const game = await playAlone();
  await game.act((own) => own.applyJoin(1));
  await game.act((own) => own.applyJoin(OPEN));
  expect([profile.clanId, profile.clanPos, clanData.self?.name, clanPrompts()]).toEqual([
    OPEN,
    1,
    profile.name,
    [1005],
  ]);
  // After an approval the record is asked for without opening the scene, so only the prompt may
  // appear.
  expect(game.opened.map(([command]) => command)).not.toContain('ClanCmd');
  expect(clanById(game.world, 1)!.applicants).not.toContain(profile.id);
  runCallback(promptData.getListByType(1)[0].callBack);
  expect(lastQuestion().content).toContain('長庚樓');
  runCallback(lastQuestion().cancelHandler);
  expect(clanPrompts()).toEqual([]);
});

it.each([true, false])(
  'tells why the clan list has closed, however late the clan’s record comes; lost: %s',
  async (lost) => {
    const game = await playAlone();
    const service = Facade.getService(ClanEntryService);
    const list = {};
    Facade.addNotify('CLAN_APPLY_JOIN', list, ({ data }) => service.tellClanApproved(data));
    onTestFinished(() => Facade.removeAllNotify(list));
    // With this answer lost, the player is let in but his clan's record is missing, and the dialog
    // has to wait for it.
    game.world.faults.aim('loseAnswer', 'getClanInfo');
    await game.act((own) => own.applyJoin(OPEN));
    clock.advance(3000);
    expect(lastQuestion()?.title).not.toBe('仙盟通知');
    // Both ways bring the record late: a reconnect finds it in onInitialize, a new request in
    // setClanInfo.
    if (lost) await game.reconnect();
    else await game.act((own) => own.getClanInfo(false));
    // The dialog comes 1000 ms after the record, so 1100 is just enough.
    clock.advance(1100);
    expect(lastQuestion()).toMatchObject({ title: '仙盟通知', content: expect.stringContaining('長庚樓') });
  },
);

it('founds a clan once for a double tap, leads it, and dismisses it', async () => {
  const game = await playAlone();
  await game.act((own) => own.createClan('聽潮閣', 1));
  expect(lastTip()).toBe('仙盟名稱已存在');
  const jade = game.player.bag.count(JADE);
  // The names differ on purpose: the second call must be held back because one is still
  // unanswered, not because its name is taken. One founding costs 500 jade and raises the total
  // from 8 to 9.
  await game.act((own) => [own.createClan('雲水間', 3), own.createClan('雲水居', 3)]);
  expect([clan().name, profile.clanPos, profile.hasFlag(16), clanData.total]).toEqual(['雲水間', 4, true, 9]);
  expect([game.player.bag.count(JADE), game.opened.at(-1)?.[0]]).toEqual([jade - 500, 'ClanCmd']);
  // A leader who is the only member dismisses the clan by the same call with which others leave.
  await game.confirm((own) => own.exitClan());
  expect([lastTip(), clanData.clan, profile.clanId, clanData.total]).toEqual(['仙盟解散成功', null, 0, 8]);
});

it.each([
  ['退出仙盟', 'CLOSE_CLAN'],
  ['被踢出仙盟', 'CLAN_KICKED'],
])('keeps nothing of it after %s', async (name, notice) => {
  const game = await playClan(ClanEntryService);
  await game.flip(name);
  expect(game.notices.map(([raised]) => raised)).toContain(notice);
  // Position 1 is that of a plain member, which is also what a player without a clan is set back
  // to.
  expect([clanData.clan, profile.clanId, profile.clanPos, profile.clanLastExitTime > 0]).toEqual([null, 0, 1, true]);
  expect([
    dotOf(700101),
    dotOf(700103),
    dotOf(700105),
    featureData.getFeature(FeatureId.CLAN_SKILLS).selfTipNum,
  ]).toEqual([0, 0, 0, 0]);
});
