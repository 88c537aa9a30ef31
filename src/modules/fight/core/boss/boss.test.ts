/*
 * Checks what a player sees of two boss fights, in a game started afresh before each case. The
 * first table feeds damage to a SharpPlus head and reads the bar and the award line back from its
 * drawn texts. The second opens a scripted fight, registers the mediator that belongs to it and
 * sends notices, to see which of them closes the view.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { clock, type Sprite } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { scriptedFight } from '../../../../../world/features/fight/battle/scripts';
import { openScript } from '../../../../../world/features/fight/fights';
import { playGame } from '../../../../../world/playGame';
import { createFightView, mediatorOf } from '../fightScreens';
import { SharpPlusBossHeadView } from './SharpPlusBossHeadView';

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  game = await playGame('player', FightService);
});
// The spy on the award data would otherwise still answer in the next case.
afterEach(() => {
  vi.restoreAllMocks();
  Facade.reset();
});

/**
 * Joins the texts a sprite draws itself and then, depth first, those of its children. Drawing
 * commands without text add nothing.
 */
const texts = (sprite: Sprite): string =>
  [
    ...((sprite.ownGraphics?.cmds ?? []) as readonly { text?: { text?: string } }[]).map((cmd) => cmd.text?.text ?? ''),
    ...sprite.children.map(texts),
  ].join('');

// Each blow is the running total, not an addition: after 5000 and 120000 the bar reads 12萬, not
// 125000. Here amounts from 100000 up are written in 萬, tens of thousands, while 50000 and less
// stay in digits.
it.each<[earlier: number, blows: number[], bar: string, line: string]>([
  [0, [0], '0/20000', '傷害達20000可獲得第一檔獎勵'],
  [0, [5000, 120_000], '12萬/30萬', '本日已累計獲得3檔獎勵，傷害達30萬可得下一檔'],
  [0, [400_000], '40萬/80萬', '本日已累計獲得4檔獎勵，傷害達80萬可得下一檔'],
  [0, [800_000, 900_000], '90萬/80萬', '累計傷害已達最高檔，恭喜您已獲本日全部獎勵！'],
  [2, [30_000], '30000/50000', '本日已累計獲得2檔獎勵，傷害達10萬可得下一檔'],
  [2, [100_000], '10萬/30萬', '本日已累計獲得3檔獎勵，傷害達30萬可得下一檔'],
  [5, [100], '100/20000', '累計傷害已達最高檔，恭喜您已獲本日全部獎勵！'],
])('after tier %i today, the damage %j comes to %s', (earlier, blows, bar, line) => {
  vi.spyOn(GameData.sharpData, 'getLastBossAwardTemplate').mockReturnValue(
    GameConfig.getSharpPlusBossAwardTemplate(earlier),
  );
  const record = new FightRecord();
  record.setData(scriptedFight('sharpPlus', 1));
  const head = new SharpPlusBossHeadView();
  head.setData(record);
  for (const damage of blows) head.drawHp(damage);
  // The clock moves on by 100 × 20 = 2000 in small steps, so that the bar can settle before its
  // texts are read.
  for (let frame = 0; frame < 100; frame++) clock.advance(20);
  expect(texts(head)).toContain(bar);
  expect(texts(head)).toContain(line);
});

it.each([
  ['clanBoss', 'CLAN_BOSS_NEW_INFO', 'SHARPPLUS_BOSS_REFRESH'],
  ['sharpPlus', 'SHARPPLUS_BOSS_REFRESH', 'CLAN_BOSS_NEW_INFO'],
] as const)('gives the fight %s up when its own boss is replaced, unless it is decided', async (script, own, other) => {
  game.world.step(() => openScript(game.player, script, 1));
  await game.settle();
  const record = GameData.fightData.fight!;
  const view = createFightView(record);
  Facade.registerMediator(new (mediatorOf(record))(view));
  // The steps share one view, so the one that destroys it must come last. The alert count goes 0,
  // 0, 1: another boss's notice does nothing, nor does its own once the fight is decided.
  for (const [notice, finish, isOver] of [
    [other, false, false],
    [own, true, false],
    [own, false, true],
  ] as const) {
    record.finish = finish;
    Facade.notify(notice);
    await game.settle();
    expect([view.destroyed, game.shown('TipsView.showAlert').length]).toEqual([isOver, Number(isOver)]);
  }
});
