import { strFromU8, unzlibSync } from 'fflate';
import { uiCalls } from '../ui/gateway';
import { Command } from './Command';
import { Facade } from './Facade';
import { Service, type WebSocketLike } from './Service';
import type { Ctor } from './types';

/** A socket that keeps what was sent, decoded. */
export class RecordingSocket implements WebSocketLike {
  readyState = 1;
  /** Object, method, then the arguments. */
  readonly calls: any[][] = [];

  send(message: string | Uint8Array): void {
    const [, remote, method, args] = JSON.parse(typeof message === 'string' ? message : strFromU8(unzlibSync(message)));
    if (remote) this.calls.push([remote, method, ...args]);
  }

  close(): void {
    this.readyState = 3;
  }
}

/**
 * The services of a game without server and screen:
 *
 *     const game = testGame(MailService);
 *     game.answer(1711, [{ id: 1 }]);
 *     expect(game.notices).toContainEqual(['MAIL_UPDATE', undefined]);
 */
export function testGame(...services: Ctor<Service>[]) {
  Facade.reset();
  Service.reset();
  uiCalls.length = 0;

  const socket = new RecordingSocket();
  Service.socket = socket;
  Service.handshaken = true;

  const opened: [command: string, context?: any][] = [];
  Command.opener = (command) => {
    const { name } = command.constructor;
    opened.push(command.context === undefined ? [name] : [name, command.context]);
  };

  const notices: [name: string, data: any][] = [];
  Facade.listener = (name, data) => notices.push([name, data]);

  for (const service of services) Facade.getService(service);

  return {
    /** What was asked of the server. */
    calls: socket.calls,
    /** Notifications, in their order. */
    notices,
    /** Screens that a command has opened. */
    opened,
    /** An answer or a push of the server. */
    answer(code: number, payload?: any): void {
      if (!Service.receive(code, payload)) throw new Error(`no service handles ${code}`);
    },
    /** The arguments of each call of a screen's entry, as in `shown('TipsView.showAlert')`. */
    shown(entry: string): any[][] {
      return uiCalls.filter((call) => call.entry === entry).map((call) => call.args);
    },
    /** The player's data is loaded: `onInitialize` of all services runs. */
    play(): void {
      Facade.initializeServices();
    },
  };
}
