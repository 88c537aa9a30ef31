/** The figures of the inn as the client needs them: their numbers and their measures. */
import type { RowOf } from '../../../game/sheet';
import { type Fixture, fixtures } from './fixtures';
import { people } from './people';
import { skins } from './skins';

const FIRST_ASSETS = 620101;

export const figures: Record<string, Fixture> = {
  ...fixtures,
  ...Object.fromEntries(Object.entries(people).map(([name, actions]) => [name, { half: 50, high: 200, actions }])),
  ...skins,
};
const names = Object.keys(figures);

export const assetsOf = (name: string): number => FIRST_ASSETS + names.indexOf(name);

export const assetsRows = names.map((name): RowOf<'assets'> => ({ id: assetsOf(name), url: `inn_${name}` }));

export const roleRows = names.map((name): RowOf<'role'> => {
  const { half, high, block = false, carries, actions } = figures[name];
  const measures = Object.entries(actions).map(([action, { total = 1, speed = 1 }]) => [
    action,
    { key: 0, total, speed, nameX: 0, nameY: -high - 14, ...(carries && { childOffset: carries }) },
  ]);
  return {
    id: `inn_${name}`,
    rf: half,
    ry: -high,
    rh: high,
    singleDir: name in fixtures || name in skins,
    block,
    leftVertex: { x: -half, y: 0 },
    rightVertex: { x: half, y: 0 },
    actionMap: Object.fromEntries(measures),
  };
});
