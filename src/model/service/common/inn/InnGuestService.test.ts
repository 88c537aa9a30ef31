/*
 * Lets guests walk through the inn in simulated time and compares the client's innData with the
 * server's record from innOf. Most tests let in one guest, shut the door and run the business
 * until he is gone, so that till, exp and chairs can be traced to him alone. Others take away
 * waiters, answers, the connection or the player's view of the inn, and expect the service to
 * carry on.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GuestStatus } from '@/model/meta/inn/InnGuestData';
import { UIStatus } from '@/model/meta/UIStatus';
import { openInn, shutDoor } from '../../../../../test/inn';
import { innOf } from '../../../../../world/features/inn/inn';
import { InnGuestService } from './InnGuestService';

const MINUTE = 60_000;

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
});

/** The first guest, after whom nobody is let in. */
async function onlyGuest() {
  // Waits up to a minute for the first guest, and shuts the door only then; shut earlier, it would
  // keep him out too.
  await game.business(MINUTE, () => innData.guestList.length);
  shutDoor();
  return innData.guestList[0];
}
const untilGone = (ms: number, each = () => {}) =>
  game.business(ms, () => {
    // Runs before the check, so that the last look at the guest is noted as well.
    each();
    return !innData.guestList.length;
  });

describe('a guest', () => {
  it('queues, is served, pays into the till and leaves his chair free', async () => {
    // A copy, because the world goes on changing its own record while the guest is served.
    const before = { ...innOf(game.player).inn };
    const { innGuestData: stay } = await onlyGuest();
    const seen = new Set<number>();
    await untilGone(2 * MINUTE, () => seen.add(stay.status));

    const { TO_CHAIR, HUNGRY, EATING, TO_COUNTER, PAYING, LEAVING } = GuestStatus;
    const lasting: number[] = [TO_CHAIR, HUNGRY, EATING, TO_COUNTER, PAYING, LEAVING];
    // A Set keeps the order in which statuses were first seen, so this checks their sequence too.
    // Statuses outside the list are left out of the comparison.
    expect([...seen].filter((status) => lasting.includes(status))).toEqual(lasting);
    expect(stay.currency).toBeGreaterThan(0);
    expect(innData.inn).toMatchObject({ currency: before.currency + stay.currency, exp: before.exp + stay.exp });
    expect(innData.openChairs.filter(({ guest }) => guest)).toEqual([]);
  });

  it.each([
    ['whom nobody asks leaves angry and pays nothing', false],
    ['whose order the player takes needs no waiter', true],
  ])('%s', async (_, isAsked) => {
    // Empties each staff place but the first, so that no waiter comes to take the order.
    for (const place of innOf(game.player).staff.slice(1)) game.player.push(4304, { ...place, warriorId: 0 });
    const till = innData.inn.currency;
    const guest = await onlyGuest();
    await game.business(MINUTE, () => guest.innGuestData.status === GuestStatus.WAITING);
    if (isAsked) Facade.getService(InnGuestService).takeOrder(guest);
    await untilGone(4 * MINUTE);
    expect([guest.innGuestData.isAngry, innData.inn.currency > till]).toEqual([!isAsked, isAsked]);
  });

  it.each(['QUEUED', 'TO_CHAIR', 'EATING', 'PAYING'] as const)(
    'finds his way when an answer is lost at %s',
    async (step) => {
      const till = innData.inn.currency;
      const { innGuestData: stay } = await onlyGuest();
      // The guest is taken to be in the queue as soon as he is let in, so that step needs no
      // waiting.
      if (step !== 'QUEUED') await game.business(MINUTE, () => stay.status === GuestStatus[step]);
      game.world.faults.aim('loseAnswer', 'updateGuestStatus');
      await untilGone(3 * MINUTE);
      // The guest's money must arrive exactly once, neither lost with the answer nor paid twice
      // when the call is repeated.
      expect(innData.inn.currency).toBe(till + stay.currency);
      expect([innData.queueList, innData.openChairs.filter(({ guest }) => guest)]).toEqual([[], []]);
    },
  );

  it('is forgotten with the connection, and the next ones are served', async () => {
    const guest = await onlyGuest();
    await game.business(MINUTE, () => guest.innGuestData.isSeated);
    await game.reconnect();
    await game.pass(100);
    // Nobody may keep a chair after the guests are forgotten, or the next ones would find it
    // taken.
    expect([innData.guestList, innData.openChairs.filter((chair) => chair.guest)]).toEqual([[], []]);
    expect(innData.waiterList).toHaveLength(2);
    await game.business(2 * MINUTE, () => innOf(game.player).fed);
  });
});

it('serves the guests together while nobody looks, and earns as well', async () => {
  const earn = async () => {
    const before = innOf(game.player).fed;
    // Empties the record of calls in place, so that the count below covers these five minutes
    // alone.
    game.calls.length = 0;
    await game.business(5 * MINUTE);
    const asked = game.calls.filter(([, method]) => method === 'updateGuestStatus').length;
    return { asked, fed: innOf(game.player).fed - before };
  };
  const seen = await earn();
  // Without this flag the inn counts as not being looked at, and guests are then reported together
  // in fewer calls.
  GameData.uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_INN);
  const unseen = await earn();
  expect(unseen.asked).toBeLessThan(seen.asked / 2);
  // With 0 digits the ratio may be off by less than 0.5, so between half and one and a half times
  // as many guests fed will do.
  expect(unseen.fed / seen.fed).toBeCloseTo(1, 0);
});
