import { gold, heading, iconButton, ink, node, onDark, panel, smallButton, title } from '@/component/layout';

const [HEAD, FOOT] = [84, 122];
/** The picture above it takes what the stage has to spare. */
export const PAPER = 740;
/** The heading over what he has gathered. */
export const STORE = 328;

const rimmed = { stroke: 5, strokeColor: ink[900] };

export default node('View', { width: 720 }, [
  node('Panel', { var: 'headBox', left: 0, right: 0, top: HEAD, bottom: FOOT + PAPER - 26 }),
  node('Image', { var: 'titleImg', x: 18, top: HEAD + 16 }),
  title({ var: 'levelLabel', fontSize: 32, color: gold[100], ...rimmed, x: 24, top: HEAD + 92, height: 44 }),
  iconButton('rule', { var: 'ruleBtn', right: 24, top: HEAD + 16 }),
  node(
    'Button',
    { var: 'levelAwardBtn', skin: 'ui/career/btn_award.png', right: 14, top: HEAD + 92, width: 76, height: 76 },
    [title({ text: '獎勵', fontSize: 21, color: onDark.text, ...rimmed, centerX: 0, y: 54, height: 28 })],
  ),
  node('Box', { var: 'paperBox', x: 14, width: 692, bottom: FOOT, height: PAPER }, [
    panel({ x: 0, y: 0, width: 692, height: PAPER, ridge: true }),
    node('Box', { var: 'expBox', x: 30, y: 28, width: 632, height: 28 }),
    node('Box', { var: 'nextBox', x: 30, y: 62, width: 632, height: 32 }),
    node('Box', { var: 'buffBox', x: 30, y: 94, width: 632, height: 30 }),
    node('Box', { var: 'lifePart', x: 0, width: 692, height: 134 }, [
      heading({ var: 'lifeLabel', text: '職業生涯', left: 0, right: 0, y: 0 }),
      node('Box', { var: 'lifeBox', x: 36, y: 38, width: 632, height: 96 }),
    ]),
    heading({ var: 'storeLabel', text: '我的收藏', left: 0, right: 0, y: STORE }),
    node('Box', { var: 'storeBox', x: 26, y: 378, width: 640, height: 340 }),
    smallButton({ var: 'saleBtn', label: '', x: 548, y: STORE - 10 }),
  ]),
]);
