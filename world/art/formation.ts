/** The cells of a formation, slanted as the field is. */
import { FightLayout } from '@/conf/FightLayout';
import { at, type Drawing, polygon, shape } from './draw';
import { gold, ink, paper, seal } from './tokens';

const WIDTH = 172;
const HEIGHT = 128;
const INSET = 0.94;

const looks: Record<string, [fill: string, alpha: number, line: string]> = {
  free: [paper[50], 0.16, paper[50]],
  taken: [gold[300], 0.3, gold[100]],
  over: ['#71FF45', 0.36, '#D6FFC8'],
  own: [paper[50], 0.2, paper[50]],
  other: [seal[700], 0.16, seal[700]],
  closed: [ink[900], 0.4, ink[300]],
};

export function formationCell(state: string): Drawing | null {
  const look = looks[state];
  if (!look) return null;
  const [first, beside, behind] = [0, 1, 3].map((pos) => FightLayout.getGridPosition(pos, 8));
  const corner = (along: number, across: number): [number, number] => [
    ((beside.x - first.x) * along + (behind.x - first.x) * across) * INSET * 0.5,
    ((beside.y - first.y) * along + (behind.y - first.y) * across) * INSET * 0.5,
  ];
  const outline = polygon([corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1)]);
  const [fill, alpha, line] = look;
  const body = shape(outline, fill, `fill-opacity="${alpha}" stroke="${line}" stroke-width="2" stroke-opacity=".8"`);
  return { width: WIDTH, height: HEIGHT, body: at(WIDTH / 2, HEIGHT / 2, body) };
}
