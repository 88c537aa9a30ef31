import { expect, it, vi } from 'vitest';
import { clock, loader, Texture, TextureSource } from '@/engine';
import type { TextureCmd } from '@/engine/display/DrawCmd';
import { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { MapGround } from './MapGround';

it('lies on its thumbnail until the card has all pictures in sight: there would be black holes', () => {
  const sources = new Map<string, TextureSource>();
  const find = (url: string) => {
    if (!sources.has(url)) sources.set(url, new TextureSource(null, 100, 100));
    return new Texture(sources.get(url)!, url);
  };
  vi.spyOn(loader, 'getRes').mockImplementation(find);
  vi.spyOn(Texture, 'find').mockImplementation(find);
  const map = Object.assign(new MapTemplate('ferry'), { width: 200, height: 100, cellWidth: 100, cellHeight: 100 });
  const ground = new MapGround();
  ground.setMap(Object.assign(map, { row: 1, column: 2, cells: 2 }));
  const drawn = () => ground.graphics.cmds.map((cmd) => (cmd as TextureCmd).texture.url.replace(/^.*\//, ''));

  ground.show(0, 0, 200, 100);
  for (let frame = 0; frame < 3; frame++) clock.advance(20);
  expect(drawn()).toEqual(['thumb.png', expect.anything(), expect.anything()]);
  for (const source of sources.values()) source.onCard = { version: source.version };
  clock.advance(20);
  expect(drawn()).toEqual([expect.not.stringContaining('thumb'), expect.anything()]);
});
