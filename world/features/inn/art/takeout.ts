/** The street down which the takeouts go, and the door at which one waits. */
import { at, circle, type Drawing, edge, glow, oval, rect, stroked, wash } from '../../../art/draw';
import { alpha, times } from '../../../art/places/land';
import { gold, ink, lacquer } from '../../../art/tokens';
import { lantern } from './fixtures';
import { street } from './fronts';
import { runner } from './people';

/** A low stage shows only the street, a tall one the evening sky over it. */
export function delivery(): Drawing {
  const [width, height] = [720, 604];
  const string = times(7, (i) => at(60 + i * 100, 150 + Math.sin((i / 6) * Math.PI) * 40, lantern('', 0.7)));
  const birds = times(4, (i) => `M${300 + i * 44} ${268 - (i % 2) * 16}q10 -10 18 0q10 -10 18 0`).join('');
  const before =
    circle(250, 262, 66, '#E8705A', alpha(0.75)) +
    stroked(birds, ink[700], 2.6) +
    stroked('M-20 96Q360 232 740 96', ink[900], 3) +
    string.join('') +
    oval(240, 532, 100, 10, ink[900], alpha(0.22)) +
    at(240, 528, runner(), 0.94);
  return { width, height, body: street(width, height, 'day', 570, before) };
}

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
