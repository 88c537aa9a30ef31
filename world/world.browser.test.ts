import { expect, it } from 'vitest';
import { startWorld } from '.';

it('runs in a page, too, so that screens can be tested against it', async () => {
  const world = await startWorld();
  const client = await world.client();
  expect(client.last(1008)).toMatchObject({ account: 'player', level: 60 });
  await world.stop();
});
