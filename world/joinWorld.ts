import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { AccountService } from '@/model/service/common/account/AccountService';
import { NetService } from '@/model/service/common/account/NetService';
import { CallLater } from '@/utils/CallLater';
import type { LocalWorld } from '.';
import { handOver } from './handOver';

const SERVER = '1';

/** Puts the client before its login, as the start page does. `sent` hears of everything that goes out. */
export async function reachWorld(world: LocalWorld, account: string, sent?: Parameters<typeof handOver>[2]) {
  const reached = await handOver(world, account, sent);
  return {
    /** Until the server has answered all that was sent, and the checks that follow have run. */
    settle: async () => {
      Facade.getService(NetService).heartBeat();
      if (Service.isConnected()) await reached.answered();
      while (CallLater.list.length) CallLater.run();
      clock.advance(40);
    },
    /** Leaves the world and ends it. */
    stop: () => {
      Facade.getService(NetService).close();
      return world.stop();
    },
  };
}

/** Signs an account in, past the login screens, and loads its profile. The client's services must be there. */
export async function joinWorld(...[world, account, sent]: Parameters<typeof reachWorld>) {
  const reached = await reachWorld(world, account, sent);
  const loaded = new Promise<void>((done) => Facade.addNotify('DATA_INIT', done, () => done()));
  ClientConfig.extra = { sid: SERVER };
  Facade.getService(AccountService).loginPlatform();
  await loaded;
  await reached.settle();
  return { ...reached, player: world.player(account, SERVER) };
}
