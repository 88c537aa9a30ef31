import { expect, it } from 'vitest';
import { FightLayout } from '@/conf/FightLayout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { COPPER } from '@/conf/goods';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ArenaRecord } from '@/model/meta/trial/ArenaData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { FightView } from '@/modules/fight/core/FightView';
import { SwordTrainFightFormationView } from '@/modules/fight/formation/swordtrain/SwordTrainFightFormationView';
import { type Game, play } from '../../../../test/play';
import { currentFight, storedFight } from '../../../../world/features/fight/fights';
import { ArenaView } from './arena/ArenaView';
import { ArenaViewItem } from './arena/ArenaViewItem';
import { TrialExperienceViewItem } from './TrialExperienceViewItem';

let game: Game;
const places = () => game.all(TrialExperienceViewItem).map(({ feature }) => feature.id);
const wavesBegun = () => currentFight(game.player)!.pauses!.length + 1;

async function openMap() {
  game = await play('player', { whole: true });
  await game.tapInTurn('試煉');
}

/** The player's line-up has a place left, and he is asked about it. */
const startFight = () => game.tapInTurn('開始戰鬥', '繼續挑戰');

it('leads from the map to a better rank, and back to the scene', async () => {
  await openMap();
  expect(places()).toEqual([10050101, 10050102, 10050103, 10050106, 10050107]);
  await game.tapInTurn('競技場');
  const [arena] = game.all(ArenaView);
  expect([12604, 12304].map((id) => arena.getGuideTarget(id)?.name)).toEqual(['attackBtn', 'awardPreviewBtn']);
  await game.tap(game.all(ArenaViewItem).find(({ dataSource }) => dataSource?.rank === 24)!.attackBtn);
  await startFight();
  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.waitForText('第25名第24名');
  await game.rest(2000);
  await game.tapInTurn('確定');
  expect(game.text).toContain('歷史排名：25');
  await game.tapInTurn('okBtn');
  expect(game.text).toContain('我的排名：24');
  await game.tapInTurn('shopBtn');
  await game.waitForText('競技商店');
  await game.tapInTurn('backBtn', '戰報');
  const times = game.find('recordList').array.map(({ time }: ArenaRecord) => time);
  expect([times, game.text]).toEqual([
    times.toSorted((a: number, b: number) => b - a),
    expect.stringContaining('您擊敗了顧晚照'),
  ]);
  await game.tapInTurn('closeBtn', '獎勵預覽', '領取');
  expect(GameData.featureData.getFeature(FeatureId.ARENA_AWARDS).displayTipNum).toBe(1);
  await game.tapAt(360, 1200);
  await game.rest();
  await game.tapInTurn('closeBtn', 'backBtn', '跨服');
  expect(places()).toEqual([13001, 21001, 10050108, 4, 5]);
  await game.tapInTurn('場景');
  expect([places(), GameData.featureData.selectedNavigate]).toEqual([[], 1001]);
});

it('lets the heroes change cells between two waves, and opens the next stage with the claim', async () => {
  await openMap();
  const copper = game.player.bag.count(COPPER);
  await game.tapInTurn('練劍', '挑戰');
  await startFight();
  await game.waitForText('立即戰鬥');
  await game.tapInTurn('佈陣');
  const [formation] = game.all(SwordTrainFightFormationView);
  const { attacker, id } = formation.record;
  const cell = (pos: number) => formation.fieldView.localToGlobal(FightLayout.getPosition(pos, 8), true);
  const from = cell(attacker.getMajorWarrior()!.pos);
  await game.tapAt(from.x, from.y - 50);
  expect(game.text).toContain('戰鬥中不能上下陣，只能修改夥伴位置！');
  pointer.down(from.x, from.y - 50);
  game.wait(60);
  pointer.move(cell(8).x, cell(8).y - 50);
  game.wait(60);
  pointer.up(cell(8).x, cell(8).y - 50);
  await game.rest();
  await game.tapInTurn('開始戰鬥');
  expect([wavesBegun(), attacker.getMajorWarrior()!.pos]).toEqual([2, 8]);

  // Left alone, the last wave begins by itself.
  await game.waitForText('立即戰鬥(6)');
  await game.rest(5000);
  expect(wavesBegun()).toBe(2);
  await game.waitForText('累計獲得');
  expect(JSON.stringify(storedFight(game.world, id)!.actionList)).toMatch(/"op":17,"warrior":\{"id":101,[^}]*"pos":8/);
  await game.tapInTurn('領取獎勵');
  expect(game.player.bag.count(COPPER) - copper).toBe(12_000);
  await game.rest(2000);
  await game.tapAt(360, 1200);
  await game.rest();
  expect(game.text).toContain('已通關');
  expect([GameData.fightData.fight, GameData.swordData.swordMap[102]?.unlock]).toEqual([null, true]);
});

it('leaves the player at his line-up between two waves when the connection is lost', async () => {
  game = await play('player', { whole: true });
  await game.press('演示戰鬥', 'sword');
  await game.waitForText('立即戰鬥');
  await game.tapInTurn('佈陣');
  const [formation] = game.all(SwordTrainFightFormationView);
  const ticked = () =>
    formation.warriorListView.array.filter((hero: Warrior) => hero.hasFlag(Warrior.FLAG_FORMATION_POS)).length;
  const before = ticked();
  expect(before).toBeGreaterThan(1);
  await game.reconnect();
  await game.rest(2000);
  expect([game.all(SwordTrainFightFormationView).length, wavesBegun(), ticked()]).toEqual([1, 1, before]);
  await game.tapInTurn('開始戰鬥');
  expect(wavesBegun()).toBe(2);
});

it.each(['refuse', 'loseAnswer', 'cutBefore', 'cutAfter'] as const)(
  'ends one pause, and only one, when the start of a wave meets %s',
  async (fault) => {
    game = await play('player', { whole: true, terse: true });
    await game.press('演示戰鬥', 'sword');
    await game.waitForText('立即戰鬥');
    game.world.faults.aim(fault, 'startFight');
    await game.tapInTurn('starBtn');
    if (fault.startsWith('cut')) await game.reconnect();
    const { record } = FightView.instance!;
    while (record.course.wave < 3) await game.rest();
    await game.waitForText('立即戰鬥');
    expect([wavesBegun(), record.finish]).toEqual([2, false]);
  },
);

it('spends nothing on a training that is fought again, and ends with a claim whose answer was lost', async () => {
  game = await play('player', { whole: true });
  await game.press('練劍結果', '101 2');
  await game.waitForText('累計獲得');
  await game.tapInTurn('重新挑戰', 'cancelBtn');
  expect(game.text).toContain('累計獲得');
  await game.tapInTurn('重新挑戰', 'yesBtn');
  // It begins anew, and nothing was spent.
  await game.waitFor('開始戰鬥');
  expect(GameData.swordData.getAttempts(1)).toBe(2);
  await game.tap(await game.waitFor('backBtn'));
  await game.rest();
  expect(GameData.fightData.fight).toBeNull();
  await game.press('練劍結果', '102 2');
  await game.waitForText('累計獲得');
  game.world.faults.aim('cutAfter', 'receiveSwordTrainAward');
  await game.tapInTurn('領取獎勵');
  await game.reconnect();
  expect([GameData.fightData.fight, GameData.swordData.getAttempts(1)]).toEqual([null, 1]);
});
