/*
 * Places the pieces of a picture disc on a field of 720 × 520. Their order is the order of
 * painting: light, stars and lines lie behind the picture, the ring and the loose parts before it.
 */
import { node } from '@/component/layout';

/**
 * Puts a square image in the middle of the field, 360 by 260, with its anchor at its own centre,
 * so that it turns in place.
 */
const ring = (size: number) => ({ x: 360, y: 260, width: size, height: size, anchorX: 0.5, anchorY: 0.5 });

export default node('View', { width: 720, height: 520, mouseEnabled: false }, [
  node('Image', { var: 'lightBg', skin: 'dream/disc/light.png', ...ring(640) }),
  node('Box', { var: 'starBox' }),
  node('Image', { var: 'linesBg', skin: 'dream/disc/lines.png', ...ring(520) }),
  node('Box', { var: 'pictureBox', x: 360, y: 260 }),
  node('Image', { var: 'circleImg', skin: 'dream/disc/ring.png', ...ring(420) }),
  node('Image', { var: 'partsOne', skin: 'dream/disc/part_1.png', x: 50, y: 350 }),
  node('Image', { var: 'partsTwo', skin: 'dream/disc/part_2.png', x: 150, y: 60, rotation: -16 }),
  node('Image', { var: 'partsThree', skin: 'dream/disc/part_3.png', x: 440, y: 84 }),
  node('Image', { var: 'partsFour', skin: 'dream/disc/part_4.png', x: 506, y: 336 }),
  node('Image', { var: 'sayOne', skin: 'dream/disc/say_1.png', x: 96, y: 176 }),
  node('Image', { var: 'sayTwo', skin: 'dream/disc/say_2.png', x: 596, y: 170 }),
  node('Box', { var: 'hideTag', x: 312, y: 100 }),
]);
