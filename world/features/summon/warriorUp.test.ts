import { expect, it, onTestFinished } from 'vitest';
import { JADE } from '@/conf/goods';
import { DAY } from '@/utils/spans';
import { type LocalWorld, startWorld } from '../..';
import { Console } from '../../http/Console';
import { lettersOf } from '../mail/letters';
import { progress } from '../quests/quests';
import { events } from './warriorUpEvents';
import warriorUpRO from './warriorUpRO';
import { HIGH_PASS, PASS_EXPERIENCE, pass } from './warriorUpThemes';

const [{ run, levelOf, passTrack }] = events;

it.each<[how: string, pass: (world: LocalWorld) => unknown]>([
  ['with its days', (world) => world.advance(11 * DAY)],
  [
    'by hand',
    async (world) => {
      for (const button of ['結束活動 (編號)', '開啟活動 (3001 a1004 r1002 6001-6021)'])
        await new Console(world).press('activity', button, '3006');
    },
  ],
])('sends what was reached and not taken when a run ends %s, and begins the next one anew', async (_, end) => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const client = await world.client();
  const player = world.player('player', '1');
  world.step(() => {
    // It takes him to level 22, and brings all up to there.
    warriorUpRO.paidGoods![HIGH_PASS].sold!(player, 1);
    warriorUpRO.valueItems![PASS_EXPERIENCE].add(player, 2 * pass.need);
    // Two quests, of a day and of the whole run, that are worth three more levels.
    for (let i = 0; i < 10; i++) progress(player, 'innTip');
  });
  client.close();
  const { serial } = run.run(world);
  await end(world);
  await world.client();

  expect([run.run(world).serial, levelOf(player), passTrack.of(player).isPaid]).toEqual([serial + 1, 1, false]);
  const letters = lettersOf(player).filter(({ title }) => title === '墨海玄機獎勵');
  const levels = [23, 24, 25, 26, 27].reduce((sum, level) => sum + 40 + level, 0);
  const firstDay = 100;
  expect(letters.map(({ attachment }) => attachment.find(({ id }) => id === JADE)?.num)).toEqual([levels + firstDay]);
});
