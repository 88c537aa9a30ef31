import { expect, it, vi } from 'vitest';
import { type Callback, Graphics, loader, runCallback, Texture, TextureSource } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { TextureUtil } from './TextureUtil';

const picture = (width: number, height: number) =>
  new Texture(new TextureSource({ width, height } as any, width, height), '');

it('draws digit art where it was asked for, below what was drawn meanwhile', () => {
  const waiting: Callback[] = [];
  vi.spyOn(loader, 'load').mockImplementation((_, done) => void waiting.push(done));
  const g = new Graphics();
  const draw = () =>
    TextureUtil.drawNumWithTexture(g, 'ui/number/red_20.png', GameResource.NUM_LINKAGE, '12/34', 100, 0, 2, 'center');
  expect(draw()).toBe(0);
  g.drawRect(0, 0, 10, 10, '#ff0000');
  const above = g.cmds.at(-1);

  const characters = GameResource.NUM_LINKAGE.length;
  loader.cacheRes('ui/number/red_20.png', picture(characters * 10, 20));
  runCallback(waiting[0]);
  expect(g.cmds).toHaveLength(6);
  expect(g.cmds.at(-1)).toBe(above);
  expect([g.cmds[0].x, draw()]).toEqual([71, 58]);

  g.clear();
  runCallback(waiting[0]);
  expect(g.isEmpty()).toBe(true);
});
