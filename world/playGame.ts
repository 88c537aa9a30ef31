import { onTestFinished } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { type Ctor, Facade, Service } from '@/core/mvc';
import { type RecordingSocket, testGame } from '@/core/mvc/testing';
import { clock } from '@/engine';
import { AccountService } from '@/model/service/common/AccountService';
import { CdService } from '@/model/service/common/CdService';
import { NetService } from '@/model/service/common/NetService';
import { ProfileService } from '@/model/service/common/ProfileService';
import { CallLater } from '@/utils/CallLater';
import { startWorld, type WorldOptions } from '.';
import { handOver } from './handOver';

const SERVER = '1';

/**
 * The client's services in play against a world of their own, without a screen:
 *
 *     const game = await playGame('player', MailService);
 *     Facade.getService(MailService).attach(GameData.mailData.mailList[0]);
 *     await game.settle();
 *     expect(game.player.bag.count(10100001)).toBe(50);
 *
 * `game` also tells what was sent, raised, shown and opened: see `testGame`.
 */
export async function playGame(account: string, ...services: Ctor<Service>[]) {
  return playGameIn({}, account, ...services);
}

/** As `playGame`, in a world with a time or a store of its own. */
export async function playGameIn(options: WorldOptions, account: string, ...services: Ctor<Service>[]) {
  const world = await startWorld(options);
  const game = testGame(NetService, AccountService, ProfileService, CdService, ...services);
  const record = Service.socket as RecordingSocket;
  const reached = await handOver(world, account, (frame) => record.send(frame));
  onTestFinished(() => {
    Facade.getService(NetService).close();
    return world.stop();
  });

  /** Until the server has answered all that was sent, and the checks that follow have run. */
  const settle = async () => {
    Facade.getService(NetService).heartBeat();
    if (Service.isConnected()) await reached.answered();
    while (CallLater.list.length) CallLater.run();
    clock.advance(40);
  };

  const loaded = new Promise<void>((done) => Facade.addNotify('DATA_INIT', done, () => done()));
  ClientConfig.extra = { sid: SERVER };
  Facade.getService(AccountService).loginPlatform();
  await loaded;
  await settle();
  game.calls.length = 0;
  return { ...game, world, player: world.player(account, SERVER), settle };
}
