import { expect, it, onTestFinished, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { AssetsPool, loader } from '@/engine';
import { showFight } from './fight';
import { type Game, play } from './play';

const MB = 1e6;
const TICK_MS = 40;

/** Asks the browser itself: counts the bytes of decoded pictures, and of all that lies on the card. */
function weighPictures(): () => number {
  const decoded: ImageBitmap[] = [];
  const decode = globalThis.createImageBitmap;
  vi.spyOn(globalThis, 'createImageBitmap').mockImplementation(async (...args: any[]) => {
    const picture: ImageBitmap = await (decode as any)(...args);
    decoded.push(picture);
    return picture;
  });

  const onCard = new Map<WebGLTexture, number>();
  const gl = WebGL2RenderingContext.prototype;
  const { texImage2D, deleteTexture } = gl;
  vi.spyOn(gl, 'texImage2D').mockImplementation(function (this: WebGL2RenderingContext, ...args: any[]) {
    (texImage2D as any).apply(this, args);
    const [width, height] = args.length > 6 ? args.slice(3) : [args[5].width, args[5].height];
    onCard.set(this.getParameter(this.TEXTURE_BINDING_2D), width * height * 4);
  });
  vi.spyOn(gl, 'deleteTexture').mockImplementation(function (this: WebGL2RenderingContext, texture) {
    deleteTexture.call(this, texture);
    if (texture) onCard.delete(texture);
  });
  onTestFinished(() => void vi.restoreAllMocks());

  return () => {
    // A closed one has no size any more.
    const pictures = decoded.map(({ width, height }) => width * height * 4);
    return [...pictures, ...onCard.values()].reduce((sum, bytes) => sum + bytes, 0) / MB;
  };
}

/** Plays on as a player sees it, picture by picture. Gives the most that it took. */
async function watch(game: Game, seconds: number, weigh: () => number): Promise<number> {
  let most = 0;
  for (let ms = 0; ms < seconds * 1000; ms += TICK_MS) {
    game.wait(TICK_MS);
    game.canvas.draw();
    most = Math.max(most, weigh());
    while (loader.isBusy) await new Promise((done) => setTimeout(done));
  }
  return most;
}

it('keeps the pictures of a large fight small, and gives them back when it is over', { timeout: 300_000 }, async () => {
  const weigh = weighPictures();
  const game = await play('player', { whole: true });
  AssetsPool.room = 0;
  const fight = async (name: string, seconds: number) => {
    await showFight(game, name, 1, 5);
    const most = await watch(game, seconds, weigh);
    Facade.notify('FIGHT_END');
    await watch(game, 10, weigh);
    return { most, after: weigh() };
  };
  // The first one brings parts of the kit that stay for all screens.
  const { after: scene } = await fight('story', 5);
  const { most, after } = await fight('crowd', 30);
  expect(most).toBeLessThan(160);
  expect(most).toBeGreaterThan(scene);
  expect(after).toBeLessThan(scene * 1.05);
});
