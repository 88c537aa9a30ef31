import { Figure, isFigureFile } from '../clip/Figure';
import { reportFault } from '../event/fault';
import { type Callback, Handler, isDropped, runCallback } from '../event/Handler';
import { Texture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import { bringPicture, files, Refusal } from './files';
import { drawNeutral } from './neutral';
import { isAtlasFile, Reading } from './Reading';

export type ResType = 'image' | 'atlas' | 'json' | 'text' | 'buffer' | 'sound' | 'skeleton';

/** 0 comes first. Screens wait for 1, preloading takes 4. */
export type Priority = 0 | 1 | 2 | 3 | 4;

/** More at once would only slow down the one that the player waits for. */
const MAX_REQUESTS = 5;

/** A view that asks again whenever its picture fails must not ask without end: the third time it waits, then longer. */
const MAX_WAIT_MS = 30_000;

/** Pictures of an atlas that failed are asked for singly, until it gets another chance. */
const WITHOUT_ATLAS_MS = 60_000;

const SCRIPT_TRIES = 3;

/** Something loaded. Its textures outlive their pixels: whoever still draws one gets the pixels again. */
interface Resource {
  value: any;
  sources: Map<string, TextureSource>;
  /** Clock time at which somebody asked for it last, or it came. */
  wantedAt: number;
}

/** A file whose pictures take memory. */
export interface HeldFile {
  file: string;
  bytes: number;
  /** Clock time at which something of it was last drawn or asked for. */
  usedAt: number;
  /** A clip that nobody plays. */
  isIdleClip: boolean;
}

interface Waiter {
  /** Tells whether somebody still waits. */
  callback: Callback;
  arrived: () => void;
}

interface Request {
  url: string;
  type: ResType;
  priority: Priority;
  /** It comes only as far as the browser's store, unless somebody asks for more meanwhile. */
  ahead: boolean;
  waiters: Waiter[];
  cancel: AbortController;
  running: boolean;
  /** Timer of the pause before its next try. */
  rest?: ReturnType<typeof setTimeout>;
}

const TYPES: Record<string, ResType> = {
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  json: 'json',
  txt: 'text',
  mp3: 'sound',
  m4a: 'sound',
  ogg: 'sound',
  wav: 'sound',
};

/** Brings pictures, atlases, figures, sounds and other files, five at a time, each once however many ask for it. */
export class Loader {
  /** Tells folders whose pictures lie in an atlas: asking for `ui/kit/panel.png` then loads `ui/kit.json`. */
  isAtlas: (folder: string) => boolean = () => false;
  /** Names the files that come with one, as far as its address tells them: they are asked for together. */
  partsOf: (url: string) => readonly string[] = () => [];
  /** Loads the script of a module. `attempt` counts from 0: browsers remember a failed address. */
  importModule: (module: string, attempt: number) => Promise<unknown> = async (module) => {
    throw new Error(`no script for ${module}`);
  };
  /** Told of every file that has come or failed, after those who waited for it. */
  onArrival: (url: string) => void = () => {};

  private readonly resources = new Map<string, Resource>();
  /** All textures, single ones and frames, with the file that they came in. */
  private readonly textures = new Map<string, { texture: Texture; file: string }>();
  private readonly requests = new Map<string, Request>();
  private queue: Request[] = [];
  /** How often a file has failed in a row, and when it did last. */
  private readonly failures = new Map<string, { count: number; at: number; isRefused: boolean }>();
  private running = 0;
  private neutralTexture: Texture | null = null;
  /** Files that the browser's store has. */
  private readonly stored = new Set<string>();
  private readonly scripts = new Map<string, Promise<boolean>>();
  private readonly scriptFaults = new Map<string, number>();

  /** Stands in for a picture that can't be had, where a gap would look broken. */
  get neutral(): Texture {
    this.neutralTexture ??= drawNeutral();
    return this.neutralTexture;
  }

  /** Where files come from: the address of their folder, and what follows each address behind a "?". */
  configure(base: string, query = ''): void {
    files.base = base;
    files.query = query;
  }

  /** Takes a picture from the page instead of loading it. */
  bringPicture(url: string, picture: HTMLImageElement): void {
    bringPicture(url, picture);
  }

  /**
   * Loads one file or several. `done` gets what was loaded, null for what couldn't be had, a list for several; it is
   * never called within this call, nor when its caller was destroyed meanwhile. `progress` gets the share from 0 to 1.
   *
   * A handler belongs to something that shows the file. What couldn't be had is asked for again as long as that lives, and the
   * handler is called once more when it has come.
   */
  load(
    url: string | string[] | { url: string; type?: ResType }[],
    done: Callback = null,
    progress: Callback = null,
    type?: ResType,
    priority: Priority = 1,
  ): void {
    const items = Array.isArray(url) ? url : [url];
    const values: any[] = [];
    const ask = (hurry: Priority, finish: () => void) => {
      let left = items.length;
      if (!left) queueMicrotask(finish);
      items.forEach((item, i) => {
        const one = typeof item === 'string' ? { url: item, type } : item;
        this.want(one.url, one.type ?? type, hurry, done, () => {
          values[i] = this.getRes(one.url);
          left--;
          this.call(progress, 1 - left / items.length);
          if (!left) finish();
        });
      });
    };
    const tell = () => this.call(done, Array.isArray(url) ? values : values[0]);
    const isLate = () =>
      items.some((item, i) => values[i] === null && !this.isRefused(typeof item === 'string' ? item : item.url));
    const again = () => (isLate() ? ask(4, again) : tell());
    ask(priority, () => {
      tell();
      if (done instanceof Handler && isLate()) ask(4, again);
    });
  }

  /** The line is back: what has failed gets its next try at once. */
  tryAgain(): void {
    this.failures.clear();
    for (const request of this.requests.values()) this.wake(request);
  }

  /**
   * Brings pictures and clips as far as the browser's own store, from where they come at once when they are needed. Until
   * then they take no memory.
   */
  storeAhead(urls: readonly string[]): void {
    for (const url of urls) {
      if (this.stored.has(url) || this.resources.has(url) || this.requests.has(url)) continue;
      this.request(url, undefined, 4, { callback: null, arrived() {} }, true);
    }
  }

  /** What was loaded from the address: a texture, an atlas, data, a figure … Null when it isn't here. */
  getRes(url: string): any {
    // A picture may have come twice: by itself while its atlas failed, and later with that.
    const texture = this.textures.get(url)?.texture;
    if (texture && !texture.destroyed) return texture;
    const resource = this.resources.get(url);
    if (!resource) return null;
    for (const source of resource.sources.values()) if (source.destroyed) return null;
    return resource.value;
  }

  /** A texture that came at some time. If its memory was given back, drawing it brings its pixels again. */
  findTexture(url: string): Texture | null {
    const known = this.textures.get(url)?.texture ?? this.resources.get(url)?.value;
    return known instanceof Texture ? known : null;
  }

  /** Keeps something under an address as if it had been loaded. */
  cacheRes(url: string, data: any): void {
    this.resources.set(url, { value: data, sources: new Map(), wantedAt: clock.now });
  }

  /** Gives memory back. Textures lose their pixels; one that is drawn all the same gets them again. */
  clearRes(url: string): void {
    const resource = this.resources.get(url);
    if (!resource) return;
    if (!resource.sources.size) this.resources.delete(url);
    for (const source of resource.sources.values()) source.destroy();
  }

  /** Those who wait are called back without the file. */
  cancelLoad(url: string): void {
    const request = this.requests.get(url);
    if (!request) return;
    request.cancel.abort();
    clearTimeout(request.rest);
    if (request.running) return;
    this.queue = this.queue.filter((other) => other !== request);
    this.finish(request);
  }

  /** The file that an address came in or will come in: its own, or the atlas of its folder. */
  fileOf(url: string): string {
    const known = this.textures.get(url);
    if (known) return known.file;
    const folder = url.slice(0, url.lastIndexOf('/'));
    return this.isAtlas(folder) && !url.endsWith('.json') ? `${folder}.json` : url;
  }

  /** Something of the file is on the screen. */
  isShown(file: string): boolean {
    for (const source of this.resources.get(file)?.sources.values() ?? []) if (source.isShown) return true;
    return false;
  }

  /** Files whose pictures take memory, the ones first that were used least. */
  get held(): HeldFile[] {
    const files: HeldFile[] = [];
    for (const [file, { value, sources, wantedAt }] of this.resources) {
      let usedAt = wantedAt;
      let bytes = 0;
      let isIdleClip = isClip(value);
      for (const source of sources.values()) {
        usedAt = Math.max(usedAt, source.isShown ? clock.now : source.drawnAt);
        bytes += source.bytes;
        isIdleClip &&= !source.clips;
      }
      if (bytes) files.push({ file, bytes, usedAt, isIdleClip });
    }
    return files.sort((a, b) => a.usedAt - b.usedAt);
  }

  /** Pictures in memory. */
  get pictureCount(): number {
    let count = 0;
    for (const { sources } of this.resources.values()) {
      for (const source of sources.values()) if (!source.destroyed) count++;
    }
    return count;
  }

  /** Something is on its way. */
  get isBusy(): boolean {
    for (const { rest } of this.requests.values()) if (!rest) return true;
    return false;
  }

  /** What is on its way to those who are meant, but for what has failed or comes ahead of its time. */
  awaitedBy(isMeant: (caller: unknown) => boolean): string[] {
    const isWaiting = ({ callback }: Waiter) => callback instanceof Handler && isMeant(callback.caller);
    return [...this.requests.values()]
      .filter(({ priority, rest, waiters }) => priority < 4 && !rest && waiters.some(isWaiting))
      .map(({ url }) => url);
  }

  isLoading(file: string): boolean {
    return this.requests.has(file);
  }

  /** Runs a module's script, once. `done` gets false when it can't be had; the next call tries again. */
  loadScript(module: string, done: Callback): void {
    let script = this.scripts.get(module);
    if (!script) {
      script = this.runScript(module);
      this.scripts.set(module, script);
    }
    script.then((ready) => this.call(done, ready));
  }

  private async runScript(module: string): Promise<boolean> {
    for (let tries = 0; tries < SCRIPT_TRIES; tries++) {
      const faults = this.scriptFaults.get(module) ?? 0;
      try {
        await this.importModule(module, faults);
        return true;
      } catch (fault) {
        this.scriptFaults.set(module, faults + 1);
        reportFault(fault, `script ${module}`);
      }
    }
    this.scripts.delete(module);
    return false;
  }

  private want(url: string, type: ResType | undefined, priority: Priority, callback: Callback, arrived: () => void) {
    const file = this.fileOf(url);
    const failed = this.failures.get(file);
    const hasFailed = failed && clock.now - failed.at < WITHOUT_ATLAS_MS;
    const known = this.resources.get(file);
    if (known) known.wantedAt = clock.now;
    const isLacking = known && !this.textures.has(url);
    if (this.getRes(url) !== null) queueMicrotask(arrived);
    else if (file === url || hasFailed || isLacking) this.request(url, type, priority, { callback, arrived });
    else {
      // The atlas may bring it only with its later images. A picture that it lacks may still lie there by itself.
      const askAgain = () => this.want(url, type, priority, callback, arrived);
      this.request(file, 'atlas', priority, { callback, arrived: askAgain });
    }
  }

  private request(url: string, type: ResType | undefined, priority: Priority, waiter: Waiter, ahead = false): void {
    const running = this.requests.get(url);
    if (running) {
      running.ahead &&= ahead;
      running.waiters.push(waiter);
      running.priority = Math.min(running.priority, priority) as Priority;
      // Who needs it now doesn't wait with those who have asked many times.
      if (priority < 4) this.wake(running);
      return;
    }
    type ??= TYPES[url.slice(url.lastIndexOf('.') + 1)] ?? 'buffer';
    const cancel = new AbortController();
    const request: Request = { url, type, priority, ahead, waiters: [waiter], cancel, running: false };
    this.requests.set(url, request);
    const failures = this.failures.get(url)?.count ?? 0;
    if (failures > 1) {
      request.rest = setTimeout(() => this.wake(request), Math.min(MAX_WAIT_MS, 250 * 2 ** failures));
      return;
    }
    this.queue.push(request);
    // What one screen asks for in one go is sorted before the first request leaves.
    if (this.queue.length === 1) this.nextSoon();
  }

  /** In a task of its own: sending requests takes long enough to be felt beside a screen that opens. */
  private nextSoon(): void {
    setTimeout(() => this.next());
  }

  private wake(request: Request): void {
    if (!request.rest) return;
    clearTimeout(request.rest);
    request.rest = undefined;
    this.queue.push(request);
    this.next();
  }

  /** There is no such file, neither by itself nor in the atlas of its folder. */
  private isRefused(url: string): boolean {
    return [url, this.fileOf(url)].every((file) => this.failures.get(file)?.isRefused || this.resources.has(file));
  }

  private next(): void {
    while (this.running < MAX_REQUESTS && this.queue.length) {
      const first = this.queue.reduce((best, other) => (other.priority < best.priority ? other : best));
      this.queue = this.queue.filter((other) => other !== first);
      if (first.waiters.every((waiter) => isDropped(waiter.callback))) {
        this.requests.delete(first.url);
        continue;
      }
      this.running++;
      first.running = true;
      this.bring(first)
        .then(
          () => this.failures.delete(first.url),
          (fault) => {
            if (first.cancel.signal.aborted) return;
            const count = (this.failures.get(first.url)?.count ?? 0) + 1;
            this.failures.set(first.url, { count, at: clock.now, isRefused: fault instanceof Refusal });
            // What goes on failing is told once.
            if (count === 1) reportFault(`${fault}`, `loading ${first.url}`);
          },
        )
        .then(() => {
          this.running--;
          this.finish(first);
          if (this.queue.length) this.nextSoon();
        });
    }
  }

  private async bring(request: Request): Promise<void> {
    const { url, type, cancel } = request;
    if (request.ahead) {
      await new Reading(url, cancel.signal).store();
      this.stored.add(url);
      if (request.ahead) return;
    }
    const known = this.resources.get(url);
    if (known) {
      known.wantedAt = clock.now;
      for (const [path, source] of known.sources) {
        if (source.destroyed) source.revive(await files.picture(path, cancel.signal));
      }
      return;
    }
    const reading = new Reading(url, cancel.signal);
    reading.expect(this.partsOf(url));
    const value = await readAs(type, reading);
    this.resources.set(url, { value, sources: reading.sources, wantedAt: clock.now });
    for (const texture of reading.textures) this.textures.set(texture.url, { texture, file: url });
    const restore = () => {
      if (!this.requests.has(url)) this.request(url, type, 0, { callback: null, arrived() {} });
      return !this.requests.get(url)?.rest;
    };
    for (const source of reading.sources.values()) {
      source.restore = restore;
      if (source.picture) TextureSource.onPixels(source);
    }
  }

  private finish(request: Request): void {
    this.requests.delete(request.url);
    for (const waiter of request.waiters) waiter.arrived();
    this.onArrival(request.url);
  }

  private call(callback: Callback, value: any): void {
    if (isDropped(callback)) return;
    try {
      runCallback(callback, value);
    } catch (fault) {
      reportFault(fault, 'load callback');
    }
  }
}

async function readAs(type: ResType, reading: Reading): Promise<any> {
  if (type === 'image') return reading.texture();
  if (type === 'text') return reading.text();
  if (type === 'buffer' || type === 'sound') return reading.buffer();
  const data = await reading.json();
  if (isAtlasFile(data)) return reading.atlas(data);
  return isFigureFile(data) ? Figure.read(data, reading) : data;
}

const isClip = (value: any): boolean => value?.frames instanceof Map && value.frames.has('0');

export const loader = new Loader();

Texture.find = (url) => loader.findTexture(url);
