import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { AccountService } from '@/model/service/common/AccountService';
import { NetService } from '@/model/service/common/NetService';
import { CallLater } from '@/utils/CallLater';
import type { LocalWorld } from '.';
import { handOver } from './handOver';

const SERVER = '1';

/**
 * Signs an account in, past the login screens, and loads its profile. The client's services must be there. `sent` hears of
 * everything that goes out.
 */
export async function joinWorld(world: LocalWorld, account: string, sent?: Parameters<typeof handOver>[2]) {
  const reached = await handOver(world, account, sent);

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

  return {
    player: world.player(account, SERVER),
    settle,
    /** Leaves the world and ends it. */
    stop: () => {
      Facade.getService(NetService).close();
      return world.stop();
    },
  };
}
