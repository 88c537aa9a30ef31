/** What flies through screens by itself. */
import { at, type Drawing, shape } from '../../../art/draw';
import { wings } from '../../../art/marks';
import { seal } from '../../../art/tokens';

const FRAMES = 4;
const SIZE = 96;

function butterfly(name: string): Drawing {
  const beat = (Number(name.slice(-1)) - 1) / FRAMES;
  const turned = name.includes('left') ? '-1 1' : 1;
  return { width: SIZE, height: SIZE, body: at(SIZE / 2, SIZE / 2, wings(beat, '#F0A45A'), turned) };
}

const petal = (): Drawing => ({
  width: 40,
  height: 40,
  body: at(20, 20, shape('M-14 6C-12 -10 6 -16 15 -6C10 8 -4 14 -14 6Z', seal[300], 'opacity=".85"')),
});

export const flying = {
  '**/butter*.png': (_: string, rest: string) => (/_.*\d$/.test(rest) ? butterfly(rest) : null),
  '**/petal.png': petal,
  '**/petal*.png': petal,
};
