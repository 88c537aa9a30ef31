import { afterEach, beforeEach, expect, it } from 'vitest';
import { FightLayout } from '@/conf/FightLayout';
import { Facade } from '@/core/mvc';
import { Point, Rect, Sprite } from '@/engine';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { UniversalWarrior } from '@/model/meta/fight/UniversalWarrior';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../world/playGame';
import { FormationWarriorView } from './FormationWarriorView';

/** Of a body, without what it holds. */
const HALF_WIDTH = 18;

beforeEach(() => playGame('player').then(() => {}));
afterEach(() => Facade.reset());

function lineUp(cells: number[], scaleX: number, scaleY: number): FormationWarriorView[] {
  const field = new Sprite();
  field.scale(scaleX, scaleY);
  const figures = cells.map((pos, i) => {
    const hero = UniversalWarrior.of(GameData.warriorData.recruitedList[i], pos);
    hero.fightIndex = i + 1;
    const { x, y } = FightLayout.getPosition(pos, SIDE_ATTACKER);
    const figure = field.addChild(new FormationWarriorView()).pos(x, y);
    figure.setWarrior(hero, false, true);
    figure.standOn(scaleY, scaleY / scaleX);
    return figure;
  });
  FormationWarriorView.placeLines(figures);
  return figures;
}

function onStage(sprite: Sprite, { x, y, width, height }: Rect): Rect {
  const from = sprite.localToGlobal(new Point(x, y));
  const to = sprite.localToGlobal(new Point(x + width, y + height));
  return new Rect(from.x, from.y, to.x - from.x, to.y - from.y);
}

it.each([
  ['two rows', [0, 1, 2, 3, 4, 5], 1, 1],
  ['two columns', [0, 1, 3, 4, 6, 7], 1, 1],
  ['a corner', [0, 3, 4, 6, 7, 8], 1, 1],
  ['two rows on a low stage', [0, 1, 2, 3, 4, 5], 1, 0.78],
])('writes no name over somebody who stands in %s', (_, cells, scaleX, scaleY) => {
  const figures = lineUp(cells, scaleX, scaleY);
  const bodies = figures.map(({ content }) => {
    const { y, height } = content.hitArea as Rect;
    return onStage(content, new Rect(-HALF_WIDTH, y, 2 * HALF_WIDTH, height));
  });
  const covered = figures.flatMap(({ line, warrior }) =>
    line.children.flatMap((part) => {
      const own = onStage(part, part.getOwnBounds());
      const under = figures.filter((_, i) => own.intersection(bodies[i]).width > 0);
      return under.map((figure) => `${warrior!.name} over ${figure.warrior!.name}`);
    }),
  );
  expect(covered).toEqual([]);
});
