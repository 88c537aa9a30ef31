import type { Connection } from './Connection';
import type { Frame } from './framing';
import type { World } from './World';

const CONNECTING = 0;
const OPEN = 1;
const CLOSED = 3;

/** A socket into a world of the same program, with the face of the browser's own. Nothing arrives before `send` returns. */
export class LocalSocket extends EventTarget {
  binaryType = 'arraybuffer';
  readyState = CONNECTING;
  onopen: ((event: any) => void) | null = null;
  onmessage: ((event: any) => void) | null = null;
  onerror: ((event: any) => void) | null = null;
  onclose: ((event: any) => void) | null = null;

  private connection: Connection | null = null;

  constructor(world: World) {
    super();
    queueMicrotask(() => {
      if (this.readyState !== CONNECTING) return;
      this.connection = world.accept({
        send: (frame) => this.later(() => this.raise('message', { data: plain(frame) })),
        close: () => this.later(() => this.end()),
      });
      if (!this.connection) return this.raise('error');
      this.readyState = OPEN;
      this.raise('open');
    });
  }

  send(frame: Frame) {
    if (this.readyState !== OPEN) return;
    this.later(() => this.connection!.receive(frame));
  }

  close() {
    this.connection?.lost();
    this.later(() => this.end());
  }

  private later(run: () => void) {
    queueMicrotask(() => {
      if (this.readyState !== CLOSED) run();
    });
  }

  private end() {
    this.readyState = CLOSED;
    this.raise('close', { code: 1000 });
  }

  private raise(type: 'open' | 'message' | 'error' | 'close', fields: object = {}) {
    const event = Object.assign(new Event(type), fields);
    this[`on${type}`]?.(event);
    this.dispatchEvent(event);
  }
}

/** Browsers hand out a binary frame as a buffer of its own. */
const plain = (frame: Frame) => (typeof frame === 'string' ? frame : frame.slice().buffer);
