/** What flies through screens by itself. */
import { at, type Drawing, shape } from '../../../art/draw';
import { wings } from '../../../art/marks';
import { each, upTo } from '../../../art/pictures';
import { seal } from '../../../art/tokens';

const FRAMES = 4;
const SIZE = 96;

/** Beat by beat. */
const butterfly = (turned: 1 | '-1 1') =>
  each((beat): Drawing => {
    const body = at(SIZE / 2, SIZE / 2, wings((Number(beat) - 1) / FRAMES, '#F0A45A'), turned);
    return { width: SIZE, height: SIZE, body };
  }, upTo(FRAMES));

const petal = (): Drawing => ({
  width: 40,
  height: 40,
  body: at(20, 20, shape('M-14 6C-12 -10 6 -16 15 -6C10 8 -4 14 -14 6Z', seal[300], 'opacity=".85"')),
});

export const flying = {
  'ui/achieve/butter_right_*.png': butterfly(1),
  'ui/customother/butter_left_*.png': butterfly('-1 1'),
  'ui/customother/butterfly_left_*.png': butterfly('-1 1'),
  'ui/customother/petal_eff.png': petal,
};
