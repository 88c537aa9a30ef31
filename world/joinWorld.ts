import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AccountService } from '@/model/service/common/account/AccountService';
import { NetService } from '@/model/service/common/account/NetService';
import { CallLater } from '@/utils/CallLater';
import type { LocalWorld } from '.';
import { handOver } from './handOver';

const SERVER = '1';
const LAST_TRY = 10;
/** The longest time without a pause in which timers run, among them the one that ends a test which waits for ever. */
const BREATH_MS = 1000;

const breathe = () => new Promise((done) => setTimeout(done));

/** Puts the client before its login, as the start page does. `sent` hears of everything that goes out. */
export async function reachWorld(world: LocalWorld, account: string, sent?: Parameters<typeof handOver>[2]) {
  const reached = await handOver(world, account, sent);
  const answered = async () => {
    Facade.getService(NetService).heartBeat();
    if (Service.isConnected()) await reached.answered();
  };
  let [isOver, breathedAt] = [false, performance.now()];
  /** Until the server has answered all that was sent, and the checks that follow have run. */
  const settle = async () => {
    if (isOver) throw new Error('this game has ended');
    await answered();
    if (performance.now() - breathedAt > BREATH_MS) {
      await breathe();
      breathedAt = performance.now();
    }
    while (CallLater.list.length) CallLater.run();
    clock.advance(40);
  };
  return {
    answered,
    settle,
    /**
     * The line breaks, and the client comes back by itself. What it has sent before still reaches the server; a call at which
     * `world.faults.aim` has pointed breaks the line on its own.
     */
    async reconnect() {
      let isBack = false;
      const onBack = () => void (isBack = true);
      Facade.addNotify('RECONNECTED', onBack, onBack);
      const lines = [...world.connections];
      await breathe();
      for (const line of lines) line.cut();
      // What goes out once he is back may break the line anew.
      do {
        while (!isBack || !Service.isConnected()) {
          await breathe();
          if (!Service.socket && GameData.tryReconnect >= LAST_TRY) throw new Error('the client has given up');
          // The pause between two tries.
          if (!Service.socket) clock.advance(100);
        }
        // Play begins again when the checks have run, and asks for the scene.
        await settle();
        await settle();
        await breathe();
      } while (!Service.isConnected());
      Facade.removeAllNotify(onBack);
    },
    /** Leaves the world and ends it. */
    stop: () => {
      isOver = true;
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
  // Play has begun, and asked for the scene.
  await reached.answered();
  return { ...reached, player: world.player(account, SERVER) };
}
