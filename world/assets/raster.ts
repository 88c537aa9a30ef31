import { type ChildProcess, fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { font } from '../art/tokens';
import { unpackWoff2 } from './woff2';

/** Enough for a screen's pictures in a second, and leaves the machine to the game. */
const WORKERS = 3;

interface Job {
  svg: string;
  resolve: (png: Buffer) => void;
  reject: (error: Error) => void;
}
interface Answer {
  png?: Uint8Array;
  error?: string;
}

const fontFolder = new URL('../../public/font/', import.meta.url);
const titleCharacters = new Set(readFileSync(new URL('title.txt', fontFolder), 'utf8'));
const fontDigest = createHash('sha1')
  .update([...titleCharacters].join(''))
  .digest('hex')
  .slice(0, 12);
const hasStrange = (svg: string) => {
  for (const c of svg) if (c > '\u007f' && !titleCharacters.has(c)) return true;
  return false;
};

/** Draws SVG into PNG beside the server. The workers start with the first pictures and don't keep the process alive. */
export class Raster {
  private readonly waiting: Job[] = [];
  private readonly idle: ChildProcess[] = [];
  private working = 0;
  private readonly fontFile: string;

  /** The renderer reads no compressed fonts, so the title font is laid out beside the pictures. */
  constructor(folder: string) {
    this.fontFile = join(folder, `title-${fontDigest}.otf`);
  }

  /** What the picture depends on besides its drawing. */
  fontOf(svg: string): string {
    return svg.includes('<text') ? fontDigest : '';
  }

  png(svg: string): Promise<Buffer> {
    return new Promise((resolve, reject) => {
      this.waiting.push({ svg, resolve, reject });
      this.next();
    });
  }

  private next() {
    if (!this.waiting.length || this.working === WORKERS) return;
    this.run(this.idle.pop() ?? this.start(), this.waiting.shift()!);
  }

  /** One job at a time, so that a drawing that breaks its worker takes no other with it. */
  private run(worker: ChildProcess, { svg, resolve, reject }: Job) {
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
    // The system's fonts are searched only for characters that the title font lacks: that is slow.
    worker.send({ svg, strange: hasStrange(svg) });
  }

  private start(): ChildProcess {
    if (!existsSync(this.fontFile)) {
      mkdirSync(dirname(this.fontFile), { recursive: true });
      const draft = `${this.fontFile}.${process.pid}`;
      writeFileSync(draft, unpackWoff2(readFileSync(new URL('title.woff2', fontFolder))));
      renameSync(draft, this.fontFile);
    }
    const path = fileURLToPath(new URL('rasterWorker.mjs', import.meta.url));
    return fork(path, [this.fontFile, font], {
      execArgv: [],
      serialization: 'advanced',
      stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
    });
  }
}
