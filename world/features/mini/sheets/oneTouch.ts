import { type RowOf, sheet } from '../../../game/sheet';
import { figure } from '../oneStroke';

export default sheet<RowOf<'oneTouch'>>([
  // Two tips that touch, a triangle of triangles, a star in its frame, a window and a butterfly.
  figure(2001, '120 110, 480 110, 300 300, 120 490, 480 490', '2-0-1-2-3-4-2'),
  figure(2002, '300 70, 190 280, 80 490, 300 490, 520 490, 410 280', '0-1-5-3-1-2-3-4-5-0'),
  figure(2003, '300 60, 538 233, 447 512, 153 512, 62 233', '0-1-2-3-4-0-2-4-1-3-0'),
  figure(2004, '300 60, 420 180, 540 300, 420 420, 300 540, 180 420, 60 300, 180 180', '7-0-1-2-3-4-5-6-7-1-3-5-7'),
  figure(2005, '300 180, 300 430, 90 100, 150 290, 120 480, 510 100, 450 290, 480 480', '0-2-3-4-1-3-0-5-6-7-1-6-0-1'),
]);
