// A finalist of each tournament reads what his match has brought him: where it has ended, and later among his matches.
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { FinalsWaitView } from '@/modules/activity/tournament/finals/FinalsWaitView';
import { type Game, play } from './play';

const MATCHES = 1;
const SECOND = 1000;
/** Until a match's first game begins, and from one game to the next. */
const [FIRST, NEXT] = [251 * SECOND, 220 * SECOND];

/** The stage with which the finals begin: the last two rounds are the next one. */
const tournaments = [
  { id: 1001, name: '品劍大會', finals: 4, open: 'OPEN_AREA_BATTLE', service: BattleService },
  { id: 1004, name: '潛龍會', finals: 4, open: 'OPEN_DRAGON_BATTLE', service: DragonService },
  { id: 1014, name: '三才縱橫', finals: 6, open: 'OPEN_APEX_BATTLE', service: ApexService },
] as const;

const verdicts: [round: string, wins: boolean, verdict: string][] = [
  ['32強賽', true, '晉級'],
  ['32強賽', false, '淘汰'],
  ['決賽', true, '奪魁'],
  ['決賽', false, '亞軍'],
];
const FINAL = '決賽';
const MOST_GAMES = 5;

/** What stands there in large letters. */
const verdictOn = (game: Game) => game.text.split('\n').filter((line) => verdicts.some(([, , one]) => one === line));

/** Plays the match to its end. Whoever has lost is led away from it. */
async function playMatch(game: Game): Promise<void> {
  for (let round = 0; round < MOST_GAMES && game.all(FinalsWaitView)[0]?.round.isDecided === false; round++) {
    game.world.advance(round ? NEXT : FIRST);
    await game.pass(1500);
    Facade.getService(FightService).fightEnd();
    await game.pass(3000);
  }
}

it.each(tournaments.flatMap((one) => verdicts.map((verdict) => [one.name, ...verdict, one] as const)))(
  '%s, %s, won: %s, %s',
  async (name, round, wins, verdict, { id, finals, open, service }) => {
    for (const kind of ['info', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
    const game = await play('player', { runs: false });
    await game.press('賽事階段', `${id} ${finals - 1}`);
    await game.press(`${name}決賽必勝`);
    await game.press('賽事階段', `${id} ${round === FINAL ? finals + 1 : finals}`);
    if (round === FINAL) await game.press('下一輪', `${id}`);
    if (!wins) await game.press(`${name}決賽必敗`);
    Facade.notify(open);
    await game.pass(1500);
    await playMatch(game);
    // A team's winner is led on to what his round has brought.
    expect(verdictOn(game)).toEqual(wins && service !== ApexService ? [verdict] : []);
    Facade.getService<BattleService>(service as never).getMyFinals(MATCHES);
    await game.rest();
    const matches = [...game.text.matchAll(/^(.*強?賽)　\d : \d(..)　對手/gm)].map(([, ...match]) => match);
    expect(matches.pop()).toEqual([round, verdict]);
    expect(matches.filter(([, earlier]) => earlier !== '晉級')).toEqual([]);
  },
);
