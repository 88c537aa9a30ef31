// A request that the server has refused, or whose answer was cut off, leaves a page that tells the truth.
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ApexApplyListViewMediator } from '@/modules/activity/tournament/apex/team/ApexApplyListViewMediator';
import type { Harm } from '../world/game/Faults';
import type { Game } from './play';
import { findSamples, type Step, showSample } from './sample';

interface Case {
  sample: string;
  asks: string;
  taps: Step[];
  told: (game: Game) => unknown;
  expected: unknown;
}

const closeApplications = () => Facade.getMediator(ApexApplyListViewMediator)!.closeHandler();

it.each<[string, Harm, Case]>([
  [
    'a captain whose switch was not turned',
    'refuse',
    {
      sample: 'apexTeam/applications',
      asks: 'updateHandJoin',
      taps: ['handSelect', closeApplications],
      told: () => GameData.apexData.myTeam!.handJoin,
      expected: true,
    },
  ],
  [
    'who has bet already',
    'cutAfter',
    {
      sample: 'petRace/bet',
      asks: 'racePetBet',
      taps: ['bigForceBtn'],
      told: (game) => game.find('bigForceBtn').disabled,
      expected: true,
    },
  ],
  [
    'who has withdrawn his gu mother',
    'cutAfter',
    {
      sample: 'gu/publish',
      asks: 'cancelGuMuMsg',
      taps: ['發佈', '撤銷', '確定'],
      told: (game) => game.text.includes('撤銷'),
      expected: false,
    },
  ],
  [
    'who explores a mirage by itself',
    'refuse',
    {
      sample: 'mirage/tower',
      asks: 'exploreMirage',
      taps: ['autoBtn'],
      told: (game) => game.find('autoBtn').label,
      expected: '自動探索',
    },
  ],
])('to %s: %s', async (_, harm, { sample, asks, taps, told, expected }) => {
  for (const kind of ['info', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  const [shown] = await findSamples([sample]);
  const game = await showSample(shown!);
  game.world.faults.aim(harm, asks);
  for (const step of taps) {
    await game.pass(600);
    if (typeof step === 'string') await game.tap(await game.waitFor(step));
    else if (typeof step === 'function') await step(game);
  }
  if (harm !== 'refuse') await game.reconnect();
  await game.pass(600);
  expect(told(game)).toBe(expected);
});
