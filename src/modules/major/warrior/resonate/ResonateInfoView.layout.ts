import { button, heading, iconButton, node, onPaper, title, veil } from '@/component/layout';
import { abovePaper, paperBox, sky } from './layoutParts';

const PAPER = 330;

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  sky('ui/bg/resonate_bg.jpg'),
  node('Box', abovePaper(PAPER), [
    node('Box', { var: 'ballBox', x: 0, width: 720, height: 680, centerY: -20 }, [
      node('Image', { skin: 'warrior/resonate/orbit.png', x: 80, y: 80 }),
      node('Image', { var: 'core', skin: 'warrior/resonate/core.png', x: 360, y: 360, anchorX: 0.5, anchorY: 0.5 }),
    ]),
    iconButton('rule', { var: 'ruleBtn', right: 24, y: 24 }),
    veil({ centerX: 0, bottom: 12, width: 460, height: 42 }),
    node('Box', { var: 'hintBox', centerX: 0, bottom: 12, width: 430, height: 42 }),
  ]),
  paperBox({ height: PAPER }, [
    heading({ text: '總等級加成', x: 0, width: 692, y: 28 }),
    node('Box', { var: 'attrBox', x: 66, y: 68, width: 560, height: 108 }),
    node('Box', { var: 'costBox', x: 32, y: 184, width: 628, height: 36 }),
    button({ var: 'upgradeBtn', label: '升級', pays: 'each', centerX: 0, y: 228 }),
    title({ var: 'maxLabel', text: '已滿級', color: onPaper.warn, fontSize: 30, centerX: 0, y: 210, height: 60 }),
  ]),
]);
