import { onTestFinished } from 'vitest';
import { type Ctor, Service } from '@/core/mvc';
import { type RecordingSocket, testGame } from '@/core/mvc/testing';
import { AccountService } from '@/model/service/common/AccountService';
import { CdService } from '@/model/service/common/CdService';
import { GameAppService } from '@/model/service/common/GameAppService';
import { NetService } from '@/model/service/common/NetService';
import { ProfileService } from '@/model/service/common/ProfileService';
import { startWorld, type WorldOptions } from '.';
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

/** As `playGame`, in a world with a time or a store of its own. */
export async function playGameIn(options: WorldOptions, account: string, ...services: Ctor<Service>[]) {
  const world = await startWorld(options);
  const game = testGame(NetService, AccountService, ProfileService, CdService, GameAppService, ...services);
  const record = Service.socket as RecordingSocket;
  const joined = await joinWorld(world, account, (frame) => record.send(frame));
  onTestFinished(joined.stop);
  game.calls.length = 0;
  return { ...game, ...joined, world };
}
