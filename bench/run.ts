import { clock, loader, Stage } from '@/engine';
import { openStage } from '@/engine/main';
import type { Screen } from '@/engine/render/Screen';
import { cards } from './scenes/cards';
import type { Scene } from './scenes/Scene';
import { scroll } from './scenes/scroll';
import { texts } from './scenes/texts';

const FRAME_MS = 1000 / 60;

/** On a busy machine, waiting for the browser's own frame takes longer than ours. */
const FRAMES_AT_ONCE = 4;

/** Frames before the measuring begins: code gets warm, pictures arrive. */
const WARM_UP = 120;

/** The game itself is loaded only for the scenes that show it. */
const airWar = async () => (await import('./scenes/airWar')).airWar();
const maze = async () => (await import('./scenes/maze')).maze();
const walk = async () => (await import('./scenes/walk')).walk();
const worldMap = async () => (await import('./scenes/worldMap')).worldMap();
const items = async () => (await import('./scenes/items')).items();
const allItems = async () => (await import('./scenes/items')).allItems();

export const scenes: Record<string, () => Scene | Promise<Scene>> = {
  maze,
  scroll,
  airWar,
  items,
  allItems,
  cards,
  texts,
  walk,
  worldMap,
};

export interface Result {
  average: number;
  /** 95 of 100 frames take less. */
  most: number;
  worst: number;
  draws: number;
  quads: number;
  uploads: number;
  /** Growth of the memory in use, in kB. */
  growth: number;
  calls: Record<string, { ms: number; limit: number }>;
}

function heap(): number {
  (globalThis as any).gc?.();
  return (performance as any).memory?.usedJSHeapSize ?? 0;
}

/** The scenes and the heavy samples that the words mean. Without words, all. */
async function measurable(words: string[]): Promise<string[]> {
  const named = Object.keys(scenes).filter((name) => !words.length || words.includes(name));
  const others = words.filter((word) => !named.includes(word));
  if (words.length && !others.length) return named;
  return [...named, ...(await (await import('./samples')).heavySamples(others))];
}

async function openScene(name: string): Promise<{ scene: Scene; screen: Screen }> {
  const frame = document.body.appendChild(document.createElement('div'));
  frame.style.cssText = 'position:fixed;inset:0';
  const screen = await openStage(frame);
  if (!screen) throw new Error('no WebGL');
  clock.stop();
  const scene = await scenes[name]!();
  Stage.root.addChild(scene.root);
  return { scene, screen };
}

/** Plays a scene or a sample for so many seconds of the game, as fast as pictures can be drawn. */
async function bench(name: string, seconds: number): Promise<Result> {
  const { scene, screen } = await (name in scenes ? openScene(name) : (await import('./samples')).openHeavy(name));
  let draws = 0;
  let uploads = 0;
  let before = 0;
  const times = new Float64Array(Math.round((seconds * 1000) / FRAME_MS));
  for (let i = 0; i < WARM_UP + times.length; i++) {
    if (i % FRAMES_AT_ONCE === 0) await new Promise(requestAnimationFrame);
    while (i < WARM_UP && loader.isBusy) await new Promise((resolve) => setTimeout(resolve, 20));
    if (i === WARM_UP) before = heap();
    const start = performance.now();
    scene.frame?.(FRAME_MS);
    clock.step(FRAME_MS);
    screen.draw();
    const took = performance.now() - start;
    if (i < WARM_UP) continue;
    times[i - WARM_UP] = took;
    draws = Math.max(draws, screen.stats.draws);
    uploads = Math.max(uploads, screen.stats.uploads);
  }
  const growth = Math.round((heap() - before) / 1024);
  const calls: Result['calls'] = {};
  for (const [what, { limit, run }] of Object.entries(scene.calls ?? {})) calls[what] = { ms: run(), limit };
  times.sort();
  return {
    average: times.reduce((sum, t) => sum + t, 0) / times.length,
    most: times[Math.floor(times.length * 0.95)]!,
    worst: times.at(-1)!,
    draws,
    quads: screen.stats.quads,
    uploads,
    growth,
    calls,
  };
}

Object.assign(window, { bench, measurable });
