/// <reference types="vite/types/importMeta.d.ts" />
import { ClientConfig } from '@/conf/ClientConfig';
import { Command } from '@/core/mvc';
import { Image, LastTap } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { NOON } from '../world';
import { isMeant } from './isMeant';
import { type Game, OPENING_MS, play } from './play';

/** The lowest and the tallest stage. */
export const HEIGHTS = [1280, 1580];

/** A text taps the node with that name or label, a number lets so many ms pass, a function does anything. */
export type Step = string | number | ((game: Game) => unknown);

/** What the tour looks for. */
export type Rule =
  | 'exception'
  | 'brokenText'
  | 'textOffStage'
  | 'textOverText'
  | 'button'
  | 'picture'
  | 'leftBehind'
  | 'midnight'
  | 'height';

/** One state of a screen, and the way there. Its parts run in the order in which they stand here. */
export interface Sample {
  /** Who plays. Without it "player", who has played for long. */
  account?: string;
  /**
   * Who has played for long has made his round of the day. Else all of it waits for him; `false` if the sample can't be shown
   * otherwise.
   */
  everyday?: boolean;
  /** Starts with the main view and the scene, or at the login. Without it nothing is open. */
  from?: 'scene' | 'login';
  /** The server's time, in ms. Without it a Wednesday's noon. */
  now?: number;
  /** Switches of the operator's console: the beginning of a name, or that and what to write in its field. */
  switches?: (string | [name: string, value: string])[];
  /** Sets up what no switch does: `({ player }) => player.bag.give(…)`. Runs as a step of the world. */
  setUp?: (game: Game) => unknown;
  /** A command without a context, or a function that starts one. */
  open?: (abstract new () => Command) | ((game: Game) => unknown);
  taps?: Step[];
  /** The bench measures it. A function runs with each frame, to scroll or to play. `true` scrolls the lists that show. */
  heavy?: true | ((game: Game, ms: number) => void);
  /** Rules of the tour that don't hold here, each with its reason. */
  allow?: Partial<Record<Rule, string>>;
}

/**
 * What a file `<feature>.samples.ts` exports, beside its screens:
 *
 *     export default {
 *       list: { open: MailCmd },
 *       letter: { open: MailCmd, taps: ['維護補償'] },
 *     } satisfies Samples;
 */
export type Samples = Record<string, Sample>;

export interface NamedSample extends Sample {
  /** "mail/letter": the file's name and the sample's own. */
  name: string;
  file: string;
}

/** The features that `npm test -- inn` names. None means all. */
export const chosenFeatures: string[] = (import.meta.env.VITE_FEATURES ?? '').split(' ').filter(Boolean);

const files = import.meta.glob<Samples>('../src/**/*.samples.ts', { import: 'default' });

const featureOf = (path: string) => path.replace(/^.*\/|\.samples\.ts$/g, '');

/** Whether a sample belongs to these features, by its name. */
export const isChosen = (name: string) =>
  Object.keys(files).some((path) => name.startsWith(`${featureOf(path)}/`) && isMeant(path, chosenFeatures));

/** The samples of features or folders ("mail", "common"), or single ones ("mail/letter"). Without words, all. */
export async function findSamples(words: readonly string[] = []): Promise<NamedSample[]> {
  const found: NamedSample[] = [];
  for (const [path, read] of Object.entries(files)) {
    const file = path.replace('../', '');
    const feature = featureOf(file);
    const isWhole = isMeant(file, words);
    if (!isWhole && !words.some((word) => word.startsWith(`${feature}/`))) continue;
    for (const [key, sample] of Object.entries(await read())) {
      const name = `${feature}/${key}`;
      if (isWhole || words.includes(name)) found.push({ ...sample, name, file });
    }
  }
  return found;
}

/** As they were before any sample has changed one. */
let settings: object | undefined;

/** Starts a game of its own and brings it to the sample's state. */
export async function showSample(sample: Sample, height = HEIGHTS[0]): Promise<Game> {
  const game = await prepareSample(sample, height);
  await openSample(game, sample);
  return game;
}

/** The game just before the sample's screen opens. `begun` runs before anything is set up. */
export async function prepareSample(sample: Sample, height = HEIGHTS[0], begun?: () => void): Promise<Game> {
  const { account, everyday, from, now = NOON, switches = [], setUp } = sample;
  Object.assign(ClientConfig, settings);
  const game = await play(account, {
    height,
    now,
    everyday,
    runs: false,
    whole: from === 'scene',
    login: from === 'login',
  });
  settings ??= { ...ClientConfig };
  // Popups are made to be seen over a scene.
  if (!from) game.app.addChildAt(new Image(AssetsUtil.getFormationUrl()), 0);
  begun?.();
  for (const entry of switches) await (typeof entry === 'string' ? game.press(entry) : game.press(...entry));
  if (setUp) {
    await game.world.step(() => setUp(game));
    await game.settle();
  }
  return game;
}

export async function openSample(game: Game, sample: Sample): Promise<void> {
  const { seenAfter } = LastTap;
  // Whoever plays it looks before each tap, however little time has passed for the phone.
  LastTap.seenAfter = 0;
  try {
    await playSample(game, sample);
  } finally {
    LastTap.seenAfter = seenAfter;
  }
}

async function playSample(game: Game, { open, taps = [] }: Sample): Promise<void> {
  await (isCommand(open) ? game.open(open as any) : open?.(game));
  for (const step of taps) {
    if (typeof step === 'number') await game.pass(step);
    else {
      await game.pass(OPENING_MS);
      await (typeof step === 'string' ? game.tap(await game.waitFor(step)) : step(game));
    }
  }
  if (!hasMoment(taps)) await game.pass(2 * OPENING_MS);
}

/** Gives the stage another height while the sample shows. Unless it is about a moment, all has slid to its place by then. */
export async function resizeSample(game: Game, { taps = [] }: Sample, height: number): Promise<void> {
  game.resize(height);
  if (!hasMoment(taps)) await game.pass(OPENING_MS);
}

/** A last number says exactly when to look, also in the middle of an animation. */
const hasMoment = (taps: Step[]) => typeof taps.at(-1) === 'number';

const isCommand = (open: Sample['open']): open is abstract new () => Command => open?.prototype instanceof Command;
