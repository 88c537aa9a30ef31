import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { font } from '../art/tokens';
import { unpackWoff2 } from './woff2';

/** Enough for a screen's pictures in a second, and leaves the machine to the game. */
const THREADS = 3;

interface Job {
  resolve: (png: Buffer) => void;
  reject: (error: Error) => void;
}
interface Answer {
  id: number;
  png?: Uint8Array;
  error?: string;
}

const fontFolder = new URL('../../public/font/', import.meta.url);
const titleCharacters = new Set(readFileSync(new URL('title.txt', fontFolder), 'utf8'));
const hasStrange = (svg: string) => {
  for (const c of svg) if (c > '\u007f' && !titleCharacters.has(c)) return true;
  return false;
};

/** Draws SVG into PNG in a few threads, which start with the first picture and don't keep the process alive. */
export class Raster {
  private readonly workers: { thread: Worker; jobs: Map<number, Job> }[] = [];
  private count = 0;

  /** The renderer reads no compressed fonts, so the title font is laid out beside the pictures. */
  constructor(private readonly fontFile: string) {}

  png(svg: string): Promise<Buffer> {
    if (!this.workers.length) this.start();
    const worker = this.workers.reduce((a, b) => (b.jobs.size < a.jobs.size ? b : a));
    const id = this.count++;
    worker.thread.ref();
    return new Promise((resolve, reject) => {
      worker.jobs.set(id, { resolve, reject });
      // The system's fonts are searched only for characters that the title font lacks: that is slow.
      worker.thread.postMessage({ id, svg, strange: hasStrange(svg) });
    });
  }

  private start() {
    mkdirSync(dirname(this.fontFile), { recursive: true });
    writeFileSync(this.fontFile, unpackWoff2(readFileSync(new URL('title.woff2', fontFolder))));
    for (let i = 0; i < THREADS; i++) {
      const path = fileURLToPath(new URL('rasterWorker.mjs', import.meta.url));
      const thread = new Worker(path, { workerData: { font: this.fontFile, family: font }, execArgv: [] });
      const worker = { thread, jobs: new Map<number, Job>() };
      thread.on('message', (answer: Answer) => this.finish(worker, answer));
      thread.on('error', (error) => this.lose(worker, error));
      thread.unref();
      this.workers.push(worker);
    }
  }

  private finish({ thread, jobs }: (typeof this.workers)[number], { id, png, error }: Answer) {
    const job = jobs.get(id);
    jobs.delete(id);
    if (!jobs.size) thread.unref();
    if (png) job?.resolve(Buffer.from(png.buffer, png.byteOffset, png.byteLength));
    else job?.reject(new Error(error));
  }

  private lose(worker: (typeof this.workers)[number], error: Error) {
    this.workers.splice(this.workers.indexOf(worker), 1);
    for (const job of worker.jobs.values()) job.reject(error);
  }
}
