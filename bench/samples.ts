import { AssetsPool, List, Panel } from '@/engine';
import type { Game } from '../test/play';
import { findSamples, HEIGHTS, showSample } from '../test/sample';
import type { Scene } from './scenes/Scene';

/** As fast as a flung list goes, in units of the stage a ms. */
const SCROLL_SPEED = 3;

export const heavySamples = async (words: string[]): Promise<string[]> =>
  (await findSamples(words)).filter(({ heavy }) => heavy).map(({ name }) => name);

/** A sample as a scene of the bench, on the stage that shows the most. */
export async function openHeavy(name: string) {
  const [sample] = await findSamples([name]);
  const game = await showSample(sample, HEIGHTS.at(-1));
  // It is measured with the memory of a phone.
  AssetsPool.room = 0;
  const { heavy } = sample;
  const scene: Scene = {
    root: game.app,
    frame: typeof heavy === 'function' ? (ms) => heavy(game, ms) : scrolling(game),
  };
  return { scene, screen: game.canvas };
}

/** Moves all that can scroll from one end to the other, and back. */
function scrolling(game: Game): (ms: number) => void {
  const boxes = [...game.all(List), ...game.all(Panel)].filter((box) => box.isSeen);
  const bars = boxes.flatMap((box) => box.vScrollBar ?? box.hScrollBar ?? []);
  let way = 0;
  return (ms) => {
    way += ms * SCROLL_SPEED;
    for (const bar of bars) if (bar.max > 0) bar.value = Math.abs((way % (2 * bar.max)) - bar.max);
  };
}
