/// <reference types="vite/types/importMeta.d.ts" />
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import * as ui from '@/core/ui';
import * as engine from '@/engine';
import * as services from '@/model/service/services';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { showChoice, showFight } from './fight';
import { type Game, play } from './play';
import { tour } from './tour';

const files = import.meta.glob(
  [
    '../src/modules/*/commands.ts',
    '../src/conf/ClientConfig.ts',
    '../src/model/meta/**/*.ts',
    '../src/utils/*.ts',
    '!**/*.test.ts',
  ],
  { eager: true },
);

/** What an expression on the command line can use: commands, state, services, messages, helpers and the engine. */
const names: Record<string, unknown> = { ...engine, GameConfig, Facade, ...services, ...ui };
for (const file of Object.values(files)) Object.assign(names, file);

export interface Shot {
  command: string;
  /** An expression for the command's context. */
  context: string;
  account: string;
  heights: number[];
  /** Shows the main view and the scene below. */
  whole: boolean;
  /** Name, seed and frames of a fight. */
  fight?: string;
  /** What to do before the picture: "tap:name", "wait:ms", or an expression. */
  steps: string[];
}

const evaluate = (expression: string, game: Game) =>
  new Function('game', ...Object.keys(names), `return (${expression});`)(game, ...Object.values(names));

/** Photographs a screen on each height and puts the pictures side by side. */
async function shot({ command, context, account, heights, whole, fight, steps }: Shot): Promise<string> {
  const pictures: HTMLCanvasElement[] = [];
  for (const height of heights) {
    const game = await play(account, { height, whole });
    // Popups are made to be seen over a scene.
    if (!whole) game.app.addChildAt(new engine.Image(AssetsUtil.getFormationUrl()), 0);
    const cls = names[command];
    if (command && typeof cls !== 'function') throw new Error(`there is no command ${command}`);
    if (command) await game.open(cls as any, context && (await evaluate(context, game)));
    if (fight) {
      const [name, seed, ...frames] = fight.split(':');
      for (const frame of frames) {
        if (frame === 'choice') await showChoice(game, name!, Number(seed));
        else await showFight(game, name!, Number(seed), Number(frame));
        if (frame !== frames.at(-1)) pictures.push(await photo(game));
      }
    }
    for (const step of steps) {
      const [, verb, what] = step.match(/^(tap|wait):(.*)$/) ?? [];
      if (verb === 'tap') await game.tap(what);
      else if (verb === 'wait') await game.rest(Number(what));
      else await evaluate(step, game);
    }
    if (!fight) await game.rest(100);
    pictures.push(await photo(game));
  }
  return sideBySide(pictures).toDataURL();
}

/** Pictures that were not drawn for long have given their memory back; drawing them once brings them again. */
async function photo(game: Game): Promise<HTMLCanvasElement> {
  game.photo();
  await game.until(() => !engine.loader.isBusy);
  return game.photo();
}

function sideBySide(pictures: HTMLCanvasElement[]): HTMLCanvasElement {
  const gap = pictures.length > 1 ? 20 : 0;
  const all = document.createElement('canvas');
  all.width = pictures.reduce((width, picture) => width + picture.width + gap, -gap);
  all.height = Math.max(...pictures.map(({ height }) => height));
  const pen = all.getContext('2d')!;
  let x = 0;
  for (const picture of pictures) {
    pen.drawImage(picture, x, 0);
    x += picture.width + gap;
  }
  return all;
}

Object.assign(window, { shot, tour });
