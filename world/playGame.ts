import { onTestFinished, TestRunner, vi } from 'vitest';
import { type Ctor, Facade, Service } from '@/core/mvc';
import { type RecordingSocket, testGame } from '@/core/mvc/testing';
import '@/model/meta/areas';
import { GameData } from '@/model/meta/GameData';
import { AccountService } from '@/model/service/common/account/AccountService';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { NetService } from '@/model/service/common/account/NetService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { CdService } from '@/model/service/common/profile/CdService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { startWorld, type WorldOptions } from '.';
import { Console } from './http/Console';
import { joinWorld } from './joinWorld';

/**
 * The client's services in play against a world of their own, without a screen:
 *
 *     const game = await playGame('player', MailService);
 *     Facade.getService(MailService).attach([GameData.mailData.mailList[0].id], false);
 *     await game.settle();
 *     expect(game.player.bag.count(10100001)).toBe(50);
 *
 * `game` also tells what was sent, raised, shown and opened: see `testGame`.
 */
export async function playGame(account: string, ...services: Ctor<Service>[]) {
  return playGameIn({}, account, ...services);
}

/** In `beforeAll` there is no test yet: a game for a whole file ends when that gives back `game.stop`. */
const afterTest = (end: () => void) => TestRunner.getCurrentTest() && onTestFinished(end);

/** As `playGame`, in a world with a time or a store of its own. */
export async function playGameIn(options: WorldOptions, account: string, ...services: Ctor<Service>[]) {
  const world = await startWorld(options);
  // The phone's clock stands still with the world's: no test depends on how long it takes.
  vi.useFakeTimers({ now: world.clock.now(), toFake: ['Date'] });
  afterTest(() => void vi.useRealTimers());
  const game = testGame(
    NetService,
    AccountService,
    ProfileService,
    FeatureService,
    PaymentService,
    CdService,
    GameAppService,
    ...services,
  );
  const record = Service.socket as RecordingSocket;
  const join = () => joinWorld(world, account, (frame) => record.send(frame));
  let joined = await join();
  afterTest(() => joined.stop());
  game.calls.length = 0;
  return {
    ...game,
    ...joined,
    world,
    settle: () => joined.settle(),
    reconnect: () => joined.reconnect(),
    /** A switch of the operator's console, and what follows from it. */
    async press(group: string, name: string, value = '') {
      const result = await new Console(world).press(group, name, value);
      if (result !== '完成') throw new Error(result);
      await joined.settle();
    },
    /** The client forgets the player and logs in again: what it knows then, the server has kept. */
    async logInAnew() {
      Facade.getService(NetService).close();
      GameData.inited = false;
      Facade.notify('DATA_RESET');
      joined = await join();
    },
  };
}
