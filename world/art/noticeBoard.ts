import { at, circle, edge, oval, rect, shape, stroked, text } from './draw';
import { type ObjectName, object } from './object';
import { gold, ink, lacquer, paper, seal } from './tokens';

const EDGE = edge(2.4);

interface Notices {
  /** A picture for each of the three sheets. */
  things: readonly ObjectName[];
  /** Below each picture, in place of lines. */
  word?: string;
  /** On the roof. */
  title?: string;
}

/** A roofed board with notices on it. */
export function noticeBoard(x: number, y: number, size: number, { things, word, title }: Notices): string {
  const notice = (thing: ObjectName, i: number) =>
    at(
      (i - 1) * 63,
      -112,
      rect(-27, -42, 54, 84, paper[50], 0, EDGE) +
        object(thing, 0, -10, 0.62) +
        (word
          ? text(0, 26, word, { size: 20, align: 'middle', color: seal[500] })
          : stroked('M-16 20H16M-16 29H6', ink[300], 2.4)) +
        circle(0, -38, 3, seal[500]),
      1,
      i * 4 - 4,
    );
  const plate =
    rect(-38, -199, 76, 28, '#1E1215', 3, `stroke="${gold[300]}" stroke-width="2"`) +
    text(0, -185, title ?? '', { size: 19, align: 'middle', color: gold[100], gap: 2 });
  const body =
    oval(0, 4, 124, 9, ink[900], 'opacity=".28"') +
    [-106, 96].map((left) => rect(left, -176, 10, 176, lacquer[500], 0, EDGE)).join('') +
    rect(-100, -170, 200, 116, gold[700], 0, EDGE) +
    things.map(notice).join('') +
    shape('M-134 -168Q-104 -176 -92 -204H92Q104 -176 134 -168Q0 -158 -134 -168Z', ink[700], EDGE) +
    (title ? plate : '');
  return at(x, y, body, size);
}
