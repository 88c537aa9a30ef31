/** The street down which the takeouts go, and the door at which one waits. */
import { at, circle, type Drawing, glow, oval, rect, wash } from '../../../art/draw';
import { alpha, edge, times } from '../../../art/places/land';
import { gold, ink, lacquer } from '../../../art/tokens';
import { lantern } from './fixtures';
import { street } from './fronts';
import { runner } from './people';

export const delivery = (): Drawing => ({
  ...{ width: 720, height: 380 },
  body: street(720, 380, 'day', 570, oval(240, 306, 100, 10, ink[900], alpha(0.22)) + at(240, 302, runner(), 0.94)),
});

export function doorway(): Drawing {
  const [width, height] = [680, 320];
  const boards = times(9, (i) => rect(i * 80 - 20, 0, 76, height, i % 2 ? '#6A4630' : '#74503A', 0));
  const body =
    rect(0, 0, width, height, '#3A2620') +
    boards.join('') +
    rect(270, 30, 370, height, wash([0, '#F8DFA0'], [1, '#D99A54']), 6, edge(5)) +
    rect(250, 14, 410, 26, lacquer[700], 4, edge(3)) +
    circle(455, 160, 140, glow([0, '#FFF3CE', 0.8], [1, '#FFF3CE', 0])) +
    at(70, 60, lantern('食', 1)) +
    at(184, 44, lantern('', 0.8)) +
    rect(0, height - 26, width, 26, gold[700]);
  return { width, height, body };
}
