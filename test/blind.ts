import { loader, runCallback, Stage, Texture, TextureSource } from '@/engine';
import type { Screen } from '@/engine/render/Screen';
import { mapFile } from '../world/features/pve/art/map';

/** What pictures and clips would need a drawing for. */
const SIZE = 100;

const isPicture = (url: string) => /\.(png|jpe?g|webp)$/.test(url);

/**
 * The stage where nobody sees it: in Node, screens open, lay themselves out and take taps as on a phone, in a tenth of the time. All
 * pictures are blank and of one size, and clips have no frames.
 */
export function openBlind(): Screen {
  const { load, getRes } = loader;
  const blanks = new Map<string, unknown>();
  const bring = (url: string): unknown => {
    const [, map] = /^map\/(\w+)\/map\.json$/.exec(url) ?? [];
    if (!blanks.has(url) && isPicture(url)) blanks.set(url, new Texture(new TextureSource(null, SIZE, SIZE), url));
    if (!blanks.has(url) && map) blanks.set(url, mapFile(map));
    return blanks.get(url) ?? null;
  };
  loader.getRes = (url) => (isPicture(url) ? bring(url) : (blanks.get(url) ?? getRes.call(loader, url)));
  loader.storeAhead = () => {};
  loader.load = (url, done, progress, ...more) => {
    const urls = [url].flat().map((one) => (typeof one === 'string' ? one : one.url));
    // The sheets are what they are.
    if (urls.some((one) => /config[\w.]*\.json$/.test(one))) return load.call(loader, url, done, progress, ...more);
    queueMicrotask(() => {
      const things = urls.map(bring);
      runCallback(progress, 1);
      runCallback(done, Array.isArray(url) ? things : things[0]);
    });
  };
  const fit = (width: number, height: number) => void Stage.fit(width, height);
  return { fit, draw() {}, redraw() {} } as unknown as Screen;
}
