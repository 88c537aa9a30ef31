import { expect, it } from 'vitest';
import { button, popupFrame } from '../src/component/layout';
import { checkView, readLayouts } from './layouts';

const layout = popupFrame({ height: 300 }, [button({ var: 'buyBtn', label: '購買' })]);

it.each([
  ['export interface ShopView extends Named<typeof layout> {}', []],
  ['class ShopView extends View { declare readonly buyBtn: Button; private tween!: Tween; }', []],
  ['class ShopView extends View { declare readonly sellBtn: Button; }', ['sellBtn']],
  ['class ShopView extends View { private icon!: Image; }', ['icon']],
  ['interface ShopView extends Named<typeof layout> { buyBtn: Button; costLabel: Label }', ['costLabel']],
])('names view and node when a layout lacks what its view declares: %s', (source, missing) => {
  const faults = missing.map((node) => `ShopView declares ${node}, but ShopView.layout.ts has no such node`);
  expect(checkView('ShopView', source, layout)).toEqual(faults);
});

it('reads the layouts of all screens', async () => {
  expect(await readLayouts()).toBeTypeOf('object');
});
