import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { type BrowserContext, type CDPSession, chromium, type Page } from 'playwright-core';
import { type SkinName, startSkins } from '@/component/layout/skins';
import { findChromium, root } from '../../tools/setup.mjs';

/** Bytes on the wire until the scene is whole, music aside. */
export const MOST_BYTES = { first: 1_600_000, second: 50_000 };

export interface Line {
  bytesPerSecond: number;
  latency: number;
  /** How many times slower than this machine the phone computes. */
  slowdown: number;
}

export interface Request {
  path: string;
  isMusic: boolean;
  start: number;
  end: number;
  /** On the wire: none for what the phone had kept. */
  bytes: number;
}

/** What `watch.js` has seen. Times are those of the machine's clock. */
interface Seen {
  server: number;
  tap: number;
  scene: number;
  /** Since then nothing has been loading for the scene. */
  whole: number;
  isDone: boolean;
  /** The pictures of the kit that have shown. */
  kit: string[];
  /** Who needed a service or a sheet that should come later. */
  hurried?: string;
  /** What a player taps next on his way into the game. */
  next: { x: number; y: number } | null;
}

export interface Visit extends Seen {
  began: number;
  requests: Request[];
  /** Of all requests but music, and of the game server's messages. */
  bytes: number;
  faults: string[];
}

/** What the start had to fetch from behind it, since a list of what it needs lacks a line. */
export function missing({ kit, hurried }: Visit): string {
  const skins = kit.filter((name) => !startSkins.includes(name as SkinName));
  return [
    skins.length && `startSkins lacks ${skins.join(', ')}.`,
    hurried && `startServices.ts or startSheets.ts lacks what this has asked for: ${hurried}`,
  ]
    .filter(Boolean)
    .join('\n');
}

const PATIENCE_MS = 200_000;

/** No card, and a small picture: a card that the processor plays would hide all else. */
const NO_CARD = ['--use-angle=null', '--ignore-gpu-blocklist', '--no-sandbox', '--disable-background-networking'];

/** A browser that has never seen the game, and keeps what it loads from one start to the next. */
export class Phone {
  private constructor(
    private readonly browser: BrowserContext,
    private readonly profile: string,
  ) {}

  static async open(args = NO_CARD, viewport = { width: 180, height: 370 }): Promise<Phone> {
    const profile = mkdtempSync(join(tmpdir(), 'phone-'));
    const options = { executablePath: findChromium(), viewport, args };
    return new Phone(await chromium.launchPersistentContext(profile, options), profile);
  }

  /** Opens the game and taps into it as soon as it can. `look` gets the page when the scene is whole. */
  async visit(
    url: string,
    line: Line | null = null,
    look?: (page: Page) => Promise<unknown>,
    account = 'player',
  ): Promise<Visit> {
    const page = await this.browser.newPage();
    const faults: string[] = [];
    page.on('pageerror', (fault) => faults.push(String(fault)));
    page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
    const session = await this.browser.newCDPSession(page);
    const traffic = await listen(session);
    if (line) await slowDown(session, line);
    await page.addInitScript({ path: `${root}bench/start/watch.js` });
    await page.goto(`${url}?account=${account}`, { waitUntil: 'commit' });
    const seen = await enter(page);
    await look?.(page);
    const { hurried } = await page.evaluate<Seen>('window.seen');
    await page.close();
    const requests = [...traffic.requests.values()].filter(({ start }) => start <= seen.whole);
    const bytes = requests.reduce((sum, { isMusic, bytes }) => sum + (isMusic ? 0 : bytes), traffic.socketBytes);
    return { ...seen, hurried, began: requests[0].start, requests, bytes, faults };
  }

  async close(): Promise<void> {
    await this.browser.close();
    rmSync(this.profile, { recursive: true, force: true });
  }
}

async function slowDown(session: CDPSession, { bytesPerSecond, latency, slowdown }: Line) {
  const rates = { downloadThroughput: bytesPerSecond, uploadThroughput: bytesPerSecond };
  await session.send('Network.emulateNetworkConditions', { offline: false, latency, ...rates });
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
}

async function listen(session: CDPSession) {
  const traffic = { requests: new Map<string, Request>(), socketBytes: 0 };
  let zero = 0;
  session.on('Network.requestWillBeSent', ({ requestId, request, type, timestamp, wallTime }) => {
    const path = decodeURIComponent(new URL(request.url).pathname);
    // The console's log is no part of the game, and never ends.
    if (!request.url.startsWith('http') || type === 'EventSource') return;
    zero ||= (wallTime - timestamp) * 1000;
    const start = wallTime * 1000;
    traffic.requests.set(requestId, { path, isMusic: type === 'Media', start, end: Infinity, bytes: 0 });
  });
  session.on('Network.loadingFinished', ({ requestId, timestamp, encodedDataLength }) => {
    Object.assign(traffic.requests.get(requestId) ?? {}, { end: zero + timestamp * 1000, bytes: encodedDataLength });
  });
  session.on('Network.webSocketFrameReceived', ({ response: { opcode, payloadData } }) => {
    traffic.socketBytes += Buffer.byteLength(payloadData, opcode === 2 ? 'base64' : 'utf8');
  });
  await session.send('Network.enable');
  return traffic;
}

/** A button that has been tapped needs a moment, and whatever it opens another one. */
const PAUSE_MS = 500;

/**
 * Goes on as a player does until the scene is there: closes the notice, enters, and tries again when a slow server has been
 * given up.
 */
async function enter(page: Page): Promise<Seen> {
  const began = Date.now();
  for (;;) {
    const seen = await page.evaluate<Seen>('window.seen ?? {}');
    if (seen.isDone) return seen;
    if (Date.now() - began > PATIENCE_MS) {
      const texts = await page.evaluate('window.tellTexts?.()');
      throw new Error(`The scene didn't come: ${JSON.stringify({ ...seen, texts })}`);
    }
    if (seen.next) await page.mouse.click(seen.next.x, seen.next.y);
    await sleep(seen.next ? PAUSE_MS : 100);
  }
}
