/*
 * Drives talent, cultivation, the resonance and its platform through the running game, mostly by
 * taps, and compares the screen with the data of client and world. The long tests follow a player
 * from the main view; the later ones set up one situation each, such as a failing request, a hero
 * left in mid-effect or a wait that ends. The last one walks through the guides step by step.
 */
import { describe, expect, it } from 'vitest';
import { WarriorView } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ask, openTab } from '../../../../../test/heroes';
import { type Game, play } from '../../../../../test/play';
import { warriorOf } from '../../../../../world/features/warrior/warriors';
import { ResonateCmd } from '../../commands';
import { WarriorFosterView } from '../foster/WarriorFosterView';
import { TalentStarItemView } from '../talent/TalentStarItemView';

const INK = 221;
const [AURA, PEARL] = [10100151, 34000023];

const { warriorData, featureData, resonateData, resonateTroughData } = GameData;
/**
 * Looked up on each call, so expectations read the present state of the hero.
 */
const ink = () => warriorData.getWarrior(INK)!;

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

async function closeResult(game: Game, title: string) {
  // Gives the result time to open before its title is looked for.
  await game.pass(3000);
  expect(game.text).toContain(title);
  // A tap in the corner closes the result; the last expectation makes sure that its closing hint
  // has gone.
  await game.tapAt(8, 8);
  await game.rest();
  expect(game.text).not.toContain('關閉');
}

async function leave(game: Game, id: number, num: number) {
  // Takes the surplus away in the world: of 5 held with 3 wanted, 2 are taken.
  await game.world.step(() => game.player.bag.take([{ id, num: game.player.bag.count(id) - num }]));
  await game.rest();
}

it('lets the player raise talent and cultivation by taps from the main view', async () => {
  const game = await play('player', { whole: true });
  await tap(game, 'feature1004', `warrior${INK}`, '天賦', 'upstarBtn');
  expect(ink().talentExp).toBeGreaterThan(0);
  await tap(game, 'autoBtn');
  await game.pass(8000);
  expect(game.text).toContain('經驗已滿');
  // Auto mode stops by itself at full experience, with ten stars lit. The level stays at 7 until
  // the upgrade is tapped, which makes it 8.
  expect(game.all(TalentStarItemView).filter(({ isLit }) => isLit)).toHaveLength(10);
  expect([game.shows('stopBtn'), ink().talentLevel]).toEqual([false, 7]);
  await tap(game, 'upgradeBtn');
  await closeResult(game, '擊敗敵人後攻擊提升4%');
  expect([ink().talentLevel, warriorData.talentOperateTime]).toEqual([8, 0]);

  await tap(game, '修煉', 'refineBtn', 'autoBtn', 'rightBtn');
  expect(game.text).toContain('修煉中');
  await game.pass(15_000);
  // The full cultivation has ended auto mode and turned the refine button into the breakthrough,
  // but the level is still 3.
  expect([game.find('autoBtn').label, game.find('refineBtn').label, ink().fosterLevel]).toEqual([
    '自動修煉',
    '突破',
    3,
  ]);
  await tap(game, 'refineBtn');
  // Stays true while the result is shown and is false again after it has been closed.
  expect(warriorData.fosterUpgrade).toBe(true);
  await closeResult(game, '突破成功');
  // The world and the client are both asked, so the level has really been raised and not just
  // drawn.
  expect([warriorOf(game.player, INK).fosterLevel, warriorData.fosterUpgrade]).toEqual([4, false]);
  expect(game.text).toContain('攻擊 0/100');
});

it('lets the player raise the resonance, fill a formation and use the platform by taps from the main view', async () => {
  const game = await play('player', { whole: true });
  await tap(game, 'feature1003', 'feature100307', 'resonate3');
  expect(game.text).toContain('靈氣共鳴達到9級可解鎖');
  await tap(game, 'upgradeBtn');
  await closeResult(game, '解鎖水系子陣');
  await tap(game, 'resonate3', 'position4', 'form22101', 'form21101');
  // The first form goes to position 4. The choice then moves to the first empty position, so the
  // second form lands on 1 without a tap on it.
  expect(resonateData.getResonateByType(3)!.formationPos).toEqual([21101, 0, 0, 22101, 0]);
  expect(game.text).toContain('+4.5%');
  // Tapping the form that already stands on the chosen position takes it down.
  await tap(game, 'position1', 'form21101');
  expect(game.find('position1').warriorView.dataSource).toBeNull();
  await tap(game, 'backBtn');
  expect(game.text).toContain('1/5');

  await tap(game, '共鳴臺', 'activateBtn', 'trough2', '確定', 'trough2');
  // The last hero listed is picked, as the choice has just been opened by the second tap on the
  // slot.
  await game.tap(game.all(WarriorView).at(-1)!);
  await tap(game, 'okBtn');
  expect(game.text).toContain('陣位：2/6');
  expect(resonateTroughData.troughList[1].getWarrior()).toMatchObject({ talentLevel: 3, fosterLevel: 2 });
  await tap(game, 'trough2', 'okBtn');
  // The wait starts at 24 hours; the pattern leaves ten seconds for the taps.
  expect(game.text).toMatch(/23:59:5\d/);
  await tap(game, 'trough2', '確定');
  expect(game.text).not.toContain('冷卻中');
});

// Both auto modes share one body. A row gives the tab, the request to disturb, the item paid, its
// price for one step, and the label the button bears when the mode is off.
describe.each([
  ['talent', FeatureId.WARRIOR_TALENT, 'upgradeTalentStar', AURA, 80, '自動提升'],
  ['cultivation', FeatureId.WARRIOR_FOSTER, 'foster', PEARL, 1, '自動修煉'],
])('the auto mode of the %s', (_, tab, method, item, price, offLabel) => {
  it.each(['refuse', 'cutAfter', 'short'] as const)('stops at "%s"', async (fault) => {
    const game = await play('player', { whole: true });
    await openTab(tab, INK)(game);
    // Enough for exactly three steps, so what is left tells how many were paid.
    await leave(game, item, 3 * price);
    // Aimed after the tab has opened and the stock is set, right before the mode starts.
    if (fault !== 'short') game.world.faults.aim(fault, method);
    await tap(game, 'autoBtn');
    await game.pass(6000);
    // For a price of 80, a refused request leaves all 240, one cut off after it was carried out
    // leaves 160, and running short leaves 0.
    expect(game.player.bag.count(item)).toBe({ refuse: 3, cutAfter: 2, short: 0 }[fault] * price);
    expect(game.text).toContain(offLabel);
  });
});

it('releases a hero whose beam a change of hero has dropped', async () => {
  const game = await play();
  await openTab(FeatureId.WARRIOR_FOSTER, INK)(game);
  const [view] = game.all(WarriorFosterView);
  let updates = 0;
  await game.tap('refineBtn');
  // Added after the tap, so it counts just what the change of hero sets off: one update, with the
  // ball no longer playing.
  ink().onUpdate(view, () => updates++);
  view.gestureView.upSelectIndex(0);
  expect([updates, view.ballView.isPlaying]).toEqual([1, false]);
});

it('opens the result of a breakthrough at once when the player leaves its tab', async () => {
  const game = await play();
  // Fills all five values, so the next tap on the refine button is the breakthrough.
  await game.press('修煉五項全滿', String(INK));
  await openTab(FeatureId.WARRIOR_FOSTER, INK)(game);
  await game.tap('refineBtn');
  // Leaves the tab right after the tap, without letting the effect play out.
  await game.tap('天賦');
  await closeResult(game, '突破成功');
  expect(warriorData.fosterUpgrade).toBe(false);
});

it('gives the platform its dot when the wait of a slot ends', async () => {
  const game = await play();
  // The hero is put into the slot and taken out again, which starts the slot's wait.
  await ask(['openResonateTrough'], ['addTroughWarrior', 1, 225], ['downResonateTrough', 1])(game);
  await leave(game, AURA, 0);
  await game.press('陣位冷卻剩十秒');
  await game.open(ResonateCmd, featureData.getFeature(FeatureId.RESONANCE_TROUGH));
  expect(featureData.getFeature(FeatureId.RESONANCE_TROUGH).displayTipNum).toBe(0);
  // The wait was cut to ten seconds, so 11 bring it to its end; the time passed below lets the
  // client notice.
  game.world.advance(11_000);
  await game.pass(2000);
  expect(game.text).toContain('空陣位');
  expect(featureData.getFeature(FeatureId.RESONANCE_TROUGH).displayTipNum).toBe(1);
});

// Each row names a guide and the step ids expected on the way, in order.
it.each([
  [11301, [11301, 11303, 11304, 11305]],
  [23001, [23001, 23003, 23005]],
  [24001, [24001, 24003, 24005, 24006, 24007]],
])('leads the player through guide %i', async (guide, steps) => {
  const game = await play('player', { whole: true });
  // Marks the guide as not done, so the check below can start it.
  GameData.profile.simpleData.guide[guide] = 0;
  GuideView.check();
  const seen: number[] = [];
  // Allows one step more than expected: with three steps it ends after four rounds at most, so a
  // guide that does not finish fails the comparison instead of looping forever.
  while (seen.length <= steps.length && !GameData.profile.simpleData.isGuideFinish(guide)) {
    await game.pass(1500);
    // A round without a current step is noted as 0 and so shows up in the comparison.
    seen.push(GuideView.current()?.id ?? 0);
    await game.tap(GuideView.lastGuideTarget!);
  }
  await game.rest();
  expect([seen, GuideView.current()]).toEqual([steps, null]);
});
