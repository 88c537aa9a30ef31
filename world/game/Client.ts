import { type Frame, type Message, Reader } from './framing';
import type { World } from './World';

const KEY = 1;
const HANDSHAKE = 2;
const HEARTBEAT = 4;
const ACCEPTED = 997;

/** What a client needs of a socket: the browser's, that of a package, or one into the same program. */
interface Socket {
  binaryType: string;
  onmessage: ((event: any) => void) | null;
  onclose: ((event: any) => void) | null;
  send(data: any): void;
  close(): void;
}

/** Plays without a screen: speaks to the game server as the client does, and keeps what comes back. */
export class Client {
  /** Everything that came, without the connection's own codes. */
  readonly messages: Message[] = [];
  closed = false;

  private key = -1;
  private readonly reader = new Reader();
  private readonly waiting: { code: number; done: () => void }[] = [];

  constructor(
    /** Anything that signs an account in. */
    private readonly world: { operator: Pick<World['operator'], 'token'> },
    private readonly socket: Socket,
  ) {
    socket.binaryType = 'arraybuffer';
    socket.onmessage = ({ data }) => this.receive(typeof data === 'string' ? data : new Uint8Array(data));
    socket.onclose = () => {
      this.closed = true;
      for (const { done } of this.waiting.splice(0)) done();
    };
  }

  /** Waits for the handshake, signs in and loads the profile. */
  async login(account = 'player', sid = '1'): Promise<this> {
    await this.comes(HANDSHAKE);
    const token = await this.world.operator.token(account);
    await this.call('accountRO', 'loginPlatform', { uid: account, token }, { sid });
    const accepted = this.last<{ id: number }>(ACCEPTED);
    if (accepted) await this.call('profileRO', 'selectProfile', accepted.id);
    return this;
  }

  /** Calls a remote method and gives back all that the server sent until it was done. */
  async call(object: string, method: string, ...args: unknown[]): Promise<Message[]> {
    const before = this.messages.length;
    this.socket.send(JSON.stringify([this.key, object, method, args]));
    await this.settle();
    return this.messages.slice(before);
  }

  /** The payload of the newest message with a code. */
  last<T = any>(code: number): T | undefined {
    return this.messages.findLast((message) => message[0] === code)?.[1] as T | undefined;
  }

  /** Until the server has answered all that was sent: it answers in order, so a heartbeat's answer ends the rest. */
  async settle() {
    if (this.closed) return;
    this.socket.send(JSON.stringify([this.key]));
    await this.comes(HEARTBEAT);
  }

  /** The next message with a code, or the end of the connection. */
  comes(code: number): Promise<void> {
    return new Promise((done) => this.waiting.push({ code, done }));
  }

  close() {
    this.socket.close();
  }

  private receive(frame: Frame) {
    for (const message of this.reader.read(frame)) {
      const [code, payload] = message;
      if (code === KEY) this.key = payload as number;
      else if (code > HEARTBEAT) this.messages.push(message);
      const ready = this.waiting.filter((wait) => wait.code === code);
      for (const wait of ready) {
        this.waiting.splice(this.waiting.indexOf(wait), 1);
        wait.done();
      }
    }
  }
}
