/** What formations show: their cells, slanted as the field is, and their signs. */
import { FightLayout } from '@/conf/FightLayout';
import { at, circle, type Drawing, polygon, shape, text } from '../../../art/draw';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { rowsOf } from '../../../sheets';

const WIDTH = 172;
const HEIGHT = 128;
const INSET = 0.94;

const looks: Record<string, [fill: string, alpha: number, line: string]> = {
  free: [paper[50], 0.16, paper[50]],
  taken: [gold[300], 0.3, gold[100]],
  over: ['#71FF45', 0.36, '#D6FFC8'],
  own: [paper[50], 0.2, paper[50]],
  other: [seal[700], 0.16, seal[700]],
  foe: [seal[500], 0.14, seal[300]],
  foe_taken: [seal[500], 0.36, seal[300]],
  closed: [ink[900], 0.4, ink[500]],
};

export function formationCell(state: string): Drawing | null {
  const look = looks[state];
  if (!look) return null;
  const [first, beside, behind] = [0, 1, 3].map((pos) => FightLayout.getPosition(pos, 8));
  const corner = (along: number, across: number): [number, number] => [
    ((beside.x - first.x) * along + (behind.x - first.x) * across) * INSET * 0.5,
    ((beside.y - first.y) * along + (behind.y - first.y) * across) * INSET * 0.5,
  ];
  const outline = polygon([corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1)]);
  const [fill, alpha, line] = look;
  const body = shape(outline, fill, `fill-opacity="${alpha}" stroke="${line}" stroke-width="2" stroke-opacity=".8"`);
  return { width: WIDTH, height: HEIGHT, body: at(WIDTH / 2, HEIGHT / 2, body) };
}

/** Shows where to drag somebody: a pin whose tip is the middle of the lower edge. */
export function dragMarker(): Drawing {
  const pin = 'M45 110C33 88 15 72 15 48a30 30 0 0 1 60 0C75 72 57 88 45 110Z';
  const body = shape(pin, seal[500], `stroke="${paper[50]}" stroke-width="4" stroke-linejoin="round"`);
  return { width: 90, height: 114, body: body + circle(45, 48, 12, paper[50]) };
}

/** The name of an element's guard. It hangs on the upper edge of a board, and its letters stand below that. */
export function guardName(characterId: string): Drawing {
  const { name = '五行' } = rowsOf('elementPoint').find((point) => `${point.characterId}` === characterId) ?? {};
  return { width: 240, height: 58, body: text(120, 40, name, { size: 26, align: 'middle', color: gold[100] }) };
}

/** When a fighter has his turn. */
export const turnBadge = (turn: string): Drawing => {
  const ground = circle(15, 15, 13, lacquer[900], `stroke="${gold[300]}" stroke-width="2"`);
  return {
    width: 30,
    height: 30,
    body: ground + text(15, 15.5, turn, { size: 19, align: 'middle', color: gold[100] }),
  };
};
