import { gold, ink, label, node, onDark, skin, title, veil } from '@/component/layout';

const rimmed = { stroke: 5, strokeColor: ink[900] };
const filling = { left: 0, right: 0, top: 0, bottom: 0 };

export default node('View', { width: 692, height: 340 }, [
  // Tall stages show more of the sky.
  node('Panel', { left: 8, right: 8, top: 8, bottom: 8 }, [
    node('Image', { var: 'photoImg', x: -8, bottom: -8, width: 692, height: 460 }),
  ]),
  skin('cardFrame6', filling),
  title({ var: 'nameLabel', fontSize: 54, color: gold[100], ...rimmed, x: 34, y: 26, height: 72 }),
  title({ var: 'levelLabel', fontSize: 28, color: onDark.number, ...rimmed, x: 36, y: 98, height: 40 }),
  veil({ x: 20, bottom: 18, width: 652, height: 52 }),
  label({ var: 'descLabel', fontSize: 22, color: onDark.text, x: 38, bottom: 18, height: 52 }),
  node('Box', { var: 'dotBox', x: 656, y: 9, width: 50, height: 50 }),
  node('Box', { var: 'lockBox', ...filling }, [
    skin('wareCover', filling),
    skin('lock', { centerX: 0, y: 128 }),
    title({ var: 'lockLabel', fontSize: 24, color: onDark.text, ...rimmed, centerX: 0, y: 172, height: 36 }),
  ]),
]);
