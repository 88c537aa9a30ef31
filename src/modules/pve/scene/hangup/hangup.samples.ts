/*
 * Gives the states in which the hang-up scene is shown as samples. Each entry goes through `idle`,
 * which starts from the scene, has the service enter the last hang-up scene, waits for `startBtn`
 * and then takes the entry's own steps in order. The second argument is spread last, so it can add
 * switches or replace a default.
 */
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples, Step } from '../../../../../test/sample';

const FIGURES = 20;

const idle = (taps: Step[] = [], more: Sample = {}): Sample => ({
  from: 'scene',
  async open(game) {
    Facade.getService(PveHangUpService).enterLastHangUpScene();
    await game.waitFor('startBtn');
  },
  taps,
  allow: { leftBehind: 'it takes the place of the scene' },
  ...more,
});

const start = () => Facade.getService(PveHangUpService).changeHangUpStatus(false);

/**
 * Moves the world five seconds on first, then waits until the client holds a fight.
 */
async function untilFight(game: Game): Promise<void> {
  await game.world.advance(5000);
  await game.until(() => GameData.fightData.fight);
}

function crowd({ world, player }: Game) {
  return world.step(() => {
    for (let i = 0; i < FIGURES; i++) {
      // Five stand in a row: figure 7 comes to x 480 + 2 * 90 = 660 and y 700 + 160 = 860.
      const place = { x: 480 + (i % 5) * 90, y: 700 + Math.floor(i / 5) * 160 };
      player.push(2105, { id: 100 + i, name: `俠客${i}`, bodyAssets: 110102 + (i % 8), ...place });
    }
  });
}

/**
 * The switch takes minutes as text, so 5 hours become '300'.
 */
const hours = (count: number): Sample => ({ switches: [['掛機時間', String(count * 60)]] });

export default {
  waiting: idle(),
  fight: idle([start, untilFight, 1500], hours(5)),
  crowd: idle([crowd, start, 1000, untilFight, 500], { heavy: () => {} }),
  awards: idle(['tableImg'], hours(5)),
  nothing: idle(['tableImg']),
  usedUp: idle(['okBtn', 1500, (game) => game.tapAt(360, 1200), 1500], hours(12)),
  skip: idle(['skipBtn']),
  skipped: idle(['skipBtn', '確定', 1500]),
  scenes: idle(['switchBtn']),
} satisfies Samples;
