import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { type Encoding, PNG } from './encodings';
import type { FontOptions, RasterFonts } from './rasterFonts';

/** Enough for a screen's pictures in a second, and leaves the machine to the game. */
const WORKERS = 3;

interface Job {
  svg: string;
  font: FontOptions;
  encoding: Encoding;
  resolve: (picture: Buffer) => void;
  reject: (error: Error) => void;
}
interface Answer {
  picture?: Uint8Array;
  error?: string;
}

/** Draws SVG into files of pictures beside the server. The workers start with the first pictures and don't keep the process alive. */
export class Raster {
  private readonly waiting: Job[] = [];
  private readonly idle: ChildProcess[] = [];
  private working = 0;

  constructor(private readonly fonts: RasterFonts) {}

  draw(svg: string, encoding = PNG): Promise<Buffer> {
    return new Promise((resolve, reject) => {
      this.waiting.push({ svg, font: this.fonts.of(svg), encoding, resolve, reject });
      this.next();
    });
  }

  private next() {
    if (!this.waiting.length || this.working === WORKERS) return;
    const worker = this.idle.pop();
    this.run(worker?.connected ? worker : this.start(), this.waiting.shift()!);
  }

  /** One job at a time, so that a drawing that breaks its worker takes no other with it. */
  private run(worker: ChildProcess, { svg, font, encoding, resolve, reject }: Job) {
    this.working++;
    worker.ref();
    worker.channel?.ref();
    const end = () => {
      worker.off('message', finish).off('exit', lose).off('error', lose);
      this.working--;
    };
    const finish = ({ picture, error }: Answer) => {
      end();
      worker.unref();
      worker.channel?.unref();
      this.idle.push(worker);
      if (picture) resolve(Buffer.from(picture.buffer, picture.byteOffset, picture.byteLength));
      else reject(new Error(error));
      this.next();
    };
    const lose = () => {
      end();
      reject(new Error('The renderer gave up'));
      this.next();
    };
    worker.once('message', finish).once('exit', lose).once('error', lose);
    worker.send({ svg, font, encoding });
  }

  private start(): ChildProcess {
    const path = fileURLToPath(new URL('rasterWorker.mjs', import.meta.url));
    const worker = fork(path, [], {
      execArgv: [],
      serialization: 'advanced',
      stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
    });
    // One that ends is replaced. Whatever else it says of that must not end the server.
    return worker.on('error', () => {});
  }
}
