/** The buttons of the inn's features, by their ids. */
import { at, circle, type Drawing, edge, rect, stroked, text } from '../../../art/draw';
import { objects } from '../../../art/object';
import { wood } from '../../../art/places/land';
import { head } from '../../../art/portrait';
import { gold, seal } from '../../../art/tokens';
import { dish } from './dishes';
import { abacus, fixtures, RED_WOOD, wineJar } from './fixtures';
import { signs } from './fronts';
import { moneyTree, node as nodePicture } from './growth';
import { skins } from './skins';

const icon = (body: string): Drawing => ({ width: 88, height: 88, body });

const foodBox =
  stroked('M20 78V18Q20 9 30 9H58Q68 9 68 18V78', wood.plain, 6) +
  [28, 45, 62].map((y) => rect(14, y, 60, 17, RED_WOOD, 4, edge())).join('') +
  circle(44, 53, 15, gold[300], edge()) +
  text(44, 52, '送', { size: 20, color: seal[700], align: 'middle' });

export const icons: Record<number, Drawing> = {
  100205: icon(at(42, 36, objects.book, 1.05, -8) + at(46, 66, abacus, 1.15)),
  10020501: icon(at(44, 80, fixtures.till.actions.stand.draw(0), 1.4)),
  10020502: icon(at(2, 0, nodePicture(true).body)),
  10020503: head('110104', 88),
  10020601: icon(at(44, 76, fixtures.table.actions.stand.draw(0), 0.6)),
  10020602: icon(at(44, 76, skins.tableBamboo.actions.stand.draw(0), 0.6)),
  10021001: head('110107', 88),
  10021002: icon(at(-1, -2, dish(1)!.body, 1.4)),
  100206: icon(at(44, 76, fixtures.table.actions.stand.draw(0), 0.6)),
  100209: signs.gong,
  100210: icon(at(-1, -2, dish(2)!.body, 1.4)),
  100211: icon(at(44, 78, moneyTree(0.36))),
  100212: icon(at(10, 2, signs.trouble.body, 1.42)),
  100213: icon(foodBox),
  100214: icon(wineJar(28, 58, 1.1) + at(16, 20, dish(5)!.body, 1.1)),
};
