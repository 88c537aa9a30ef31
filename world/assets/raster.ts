import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import type { FontOptions, RasterFonts } from './rasterFonts';

/** Enough for a screen's pictures in a second, and leaves the machine to the game. */
const WORKERS = 3;

interface Job {
  svg: string;
  font: FontOptions;
  resolve: (png: Buffer) => void;
  reject: (error: Error) => void;
}
interface Answer {
  png?: Uint8Array;
  error?: string;
}

/** Draws SVG into PNG beside the server. The workers start with the first pictures and don't keep the process alive. */
export class Raster {
  private readonly waiting: Job[] = [];
  private readonly idle: ChildProcess[] = [];
  private working = 0;

  constructor(private readonly fonts: RasterFonts) {}

  png(svg: string): Promise<Buffer> {
    return new Promise((resolve, reject) => {
      this.waiting.push({ svg, font: this.fonts.of(svg), resolve, reject });
      this.next();
    });
  }

  private next() {
    if (!this.waiting.length || this.working === WORKERS) return;
    this.run(this.idle.pop() ?? this.start(), this.waiting.shift()!);
  }

  /** One job at a time, so that a drawing that breaks its worker takes no other with it. */
  private run(worker: ChildProcess, { svg, font, resolve, reject }: Job) {
    this.working++;
    worker.ref();
    worker.channel?.ref();
    const finish = (answer: Answer) => {
      worker.off('exit', lose);
      worker.unref();
      worker.channel?.unref();
      this.idle.push(worker);
      this.working--;
      if (answer.png) resolve(Buffer.from(answer.png.buffer, answer.png.byteOffset, answer.png.byteLength));
      else reject(new Error(answer.error));
      this.next();
    };
    const lose = () => {
      worker.off('message', finish);
      this.working--;
      reject(new Error('The renderer gave up'));
      this.next();
    };
    worker.once('message', finish);
    worker.once('exit', lose);
    worker.send({ svg, font });
  }

  private start(): ChildProcess {
    const path = fileURLToPath(new URL('rasterWorker.mjs', import.meta.url));
    return fork(path, [], {
      execArgv: [],
      serialization: 'advanced',
      stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
    });
  }
}
