import '@/model/meta/areas';
import { onTestFinished } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { type Ctor, Service } from '@/core/mvc';
import { type RecordingSocket, testGame } from '@/core/mvc/testing';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { CdService } from '@/model/service/common/CdService';
import { ProfileService } from '@/model/service/common/ProfileService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { startWorld, type WorldOptions } from '.';
import { Reader } from './game/framing';
import { sheetsAsJson } from './sheets';

const KEY = 1;
const HANDSHAKE = 2;
const HEARTBEAT = 4;
const ACCEPTED = 997;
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
  onTestFinished(() => world.stop());
  const game = testGame(ProfileService, CdService, ...services);
  GameConfig.load(JSON.parse(sheetsAsJson()));

  const socket = world.socket();
  const record = Service.socket as RecordingSocket;
  const send = (message: any) => socket.send(message);
  const waiting = new Map<number, () => void>();
  const comes = (code: number) => new Promise<void>((done) => waiting.set(code, done));
  const reader = new Reader();

  socket.onmessage = ({ data }) => {
    for (const [code, payload] of reader.read(typeof data === 'string' ? data : new Uint8Array(data))) {
      if (code === KEY) Service.key = payload as number;
      else if (code === HANDSHAKE) {
        const { time, offset } = payload as { time: number; offset: number };
        DateUtil.init(Date.now(), time, offset);
      } else if (code === ACCEPTED) GameData.loginResult = payload as { id: number };
      else if (code !== HEARTBEAT) Service.receive(code, payload);
      waiting.get(code)?.();
      waiting.delete(code);
    }
  };
  Service.socket = {
    readyState: 1,
    send(message) {
      record.send(message);
      send(message);
    },
    close: () => socket.close(),
  };

  /** Until the server has answered all that was sent, and the checks that follow have run. */
  const settle = async () => {
    send(JSON.stringify([Service.key]));
    await comes(HEARTBEAT);
    while (CallLater.list.length) CallLater.run();
    clock.advance(40);
  };

  await comes(HANDSHAKE);
  const user = { uid: account, token: await world.operator.token(account) };
  send(JSON.stringify([Service.key, 'accountRO', 'loginPlatform', [user, { sid: SERVER }]]));
  await comes(ACCEPTED);
  send(JSON.stringify([Service.key, 'profileRO', 'selectProfile', [GameData.loginResult.id]]));
  await settle();
  record.calls.length = 0;
  return { ...game, world, player: world.player(account, SERVER), settle };
}
