/// <reference types="vite/types/importMeta.d.ts" />
import '@/model/meta/areas';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import * as ui from '@/core/ui';
import * as engine from '@/engine';
import * as services from '@/model/service/services';
import { showChoice, showFight } from './fight';
import type { Game } from './play';
import { findSamples, HEIGHTS, type NamedSample, type Step } from './sample';
import { layOut, type Photo } from './sheet';
import { visit } from './tour/visit';

/** Pictures on one sheet. More could not be read. */
const SHEET = 8;

const files = import.meta.glob(
  [
    '../src/modules/**/commands.ts',
    '../src/conf/ClientConfig.ts',
    '../src/model/meta/**/*.ts',
    '../src/{utils,conf/item,media,platform}/*.ts',
    '!**/*.test.ts',
  ],
  { eager: true },
);

/** What an expression on the command line can use: commands, state, services, messages, helpers and the engine. */
const names: Record<string, any> = { ...engine, GameConfig, Facade, ...services, ...ui };
for (const file of Object.values(files)) Object.assign(names, file);

/** What the command line asks for. */
export interface Shot {
  /** Which samples. Null: the rest describes a screen that has none. */
  words: string[] | null;
  command?: string;
  /** An expression for the command's context. */
  context?: string;
  account?: string;
  height?: number;
  /** Shows the main view and the scene below. */
  whole?: boolean;
  /** Name, seed and frames of a fight. */
  fight?: string;
  /** What to do before the picture: "tap:name", "wait:ms", or an expression. */
  steps: string[];
}

declare function saveSheet(picture: string, page: number | null, names: string[]): Promise<void>;

const evaluate = (expression: string, game: Game) =>
  new Function('game', ...Object.keys(names), `return (${expression});`)(game, ...Object.values(names));

function readStep(step: string): Step {
  const [, verb, what] = step.match(/^(tap|wait):(.*)$/) ?? [];
  return verb === 'tap' ? what : verb === 'wait' ? Number(what) : (game) => evaluate(step, game);
}

function improvise({ command, context, fight }: Shot): NamedSample[] {
  if (fight) {
    const [name, seed, ...frames] = fight.split(':');
    return frames.map((frame) => ({
      name: `${name}:${seed}:${frame}`,
      file: '',
      open: (game) => (frame === 'choice' ? showChoice(game, name, +seed) : showFight(game, name, +seed, +frame)),
      taps: [0],
    }));
  }
  if (!command) return [{ name: 'whole', file: '' }];
  if (!names[command]) throw new Error(`there is no command ${command}`);
  const open = async (game: Game) => game.open(names[command], context && (await evaluate(context, game)));
  return [{ name: command, file: '', open }];
}

async function samplesOf(shot: Shot): Promise<NamedSample[]> {
  const samples = shot.words ? await findSamples(shot.words) : improvise(shot);
  if (!samples.length) throw new Error(`no sample is meant by ${shot.words}`);
  return samples.map((sample) => ({
    ...sample,
    account: shot.account ?? sample.account,
    from: shot.whole ? 'scene' : sample.from,
    taps: [...(sample.taps ?? []), ...shot.steps.map(readStep)],
  }));
}

/** Photographs each sample on each height. False when the tour would find something. */
async function shot(wanted: Shot): Promise<boolean> {
  const samples = await samplesOf(wanted);
  const heights = wanted.height ? [wanted.height] : HEIGHTS;
  const perSheet = SHEET / heights.length;
  let isSound = true;
  for (let first = 0; first < samples.length; first += perSheet) {
    const own = samples.slice(first, first + perSheet);
    const photos: Photo[] = [];
    for (const { name, ...sample } of own) {
      const taken: Photo[] = heights.map((height) => ({ name, height, picture: null, hasFindings: false }));
      const { findings } = await visit(sample, heights, (game, height) => {
        taken[heights.indexOf(height)].picture = game.photo();
      });
      for (const finding of findings) console.error(`${name}, ${finding}`);
      photos.push(...taken.map((photo) => ({ ...photo, hasFindings: findings.length > 0 })));
      isSound &&= !findings.length;
    }
    // The same stage side by side.
    photos.sort((a, b) => heights.indexOf(a.height) - heights.indexOf(b.height));
    const page = samples.length > perSheet ? first / perSheet + 1 : null;
    const sheet = layOut(photos, own.length === 1 ? heights.length : Math.min(own.length, 4));
    await saveSheet(sheet.toDataURL(), page, samples.length > 1 ? own.map(({ name }) => name) : []);
  }
  return isSound;
}

Object.assign(window, { shot });
