import { node, roundButton, veil } from '@/component/layout';
import { gearSheet, SHEET } from '../layoutParts';
import { FOOT, HEAD } from './layoutParts';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Image', { skin: 'ui/bg/artifact_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  // Before the painted moon, on every stage.
  node('Box', { var: 'centerBg', x: 90, bottom: FOOT + SHEET + 100, width: 540, height: 540 }, [
    node('Sprite', { var: 'turnView', x: 270, y: 270 }, [
      node('Image', { skin: 'ui/artifact/ring.png', x: -270, y: -270, width: 540, height: 540 }),
    ]),
    node('Image', { skin: 'ui/artifact/paths.png', x: 0, y: 0, width: 540, height: 540 }),
  ]),
  roundButton({ var: 'apparelBtn', skin: 'ui/warrior/round_look.png', label: '外觀', right: 20, top: HEAD + 14 }),
  veil({ x: 160, width: 400, bottom: FOOT + SHEET + 12, height: 40 }),
  node('Box', { var: 'tipBox', x: 160, width: 400, bottom: FOOT + SHEET + 12, height: 40 }),
  gearSheet({ text: '仙器進階', bottom: FOOT + 4 }),
]);
