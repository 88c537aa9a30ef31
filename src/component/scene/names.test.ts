import { beforeEach, expect, it } from 'vitest';
import { RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { RoleData } from '@/model/meta/look/RoleData';
import { sheetsAsJson } from '../../../world/sheets';
import { arrangeNames } from './names';

const LONG = '最多六個字名';
const NEWCOMER = 101;

function stand(name: string, x: number, y: number, title = {}): RoleView {
  const view = new RoleView();
  view.setData(Object.assign(new RoleData(), { bodyAssets: 110105, name, x, y, title }), false, {});
  return view;
}

beforeEach(() => GameConfig.load(JSON.parse(sheetsAsJson())));

it.each<[string, string, [name: string, x: number, y: number][]]>([
  [
    'over the head of each who stands beside another',
    'head head',
    [
      ['阿蒲', 0, 0],
      ['石七', 96, 0],
    ],
  ],
  [
    'under the feet of who stands before a face',
    'head feet',
    [
      ['阿蒲', 0, 0],
      ['石七', 20, 60],
    ],
  ],
  [
    'under the feet of who stands before a robe',
    'head feet',
    [
      ['阿蒲', 0, 0],
      ['石七', 10, 130],
    ],
  ],
  [
    'over a name that it would meet',
    'head higher',
    [
      [LONG, 0, 0],
      [LONG, 96, 0],
    ],
  ],
  [
    'nowhere when there is no room among people',
    'head feet nowhere',
    [
      ['阿蒲', 0, 0],
      ['石七', 0, 20],
      ['秤伯', 0, 30],
    ],
  ],
])('writes a name %s', (_, places, people) => {
  const figures = people.map((person) => stand(...person));
  arrangeNames(figures);
  expect(figures.map((view) => view['namePlace']).join(' ')).toBe(places);
});

it('hides no title for a robe', () => {
  const titled = stand('石七', 10, 150, { 4: NEWCOMER });
  arrangeNames([stand('阿蒲', 0, 0), titled]);
  expect(titled['namePlace']).toBe('head');
});
