import { button, iconButton, node, roundButton, skin } from '@/component/layout';
import { warriorPage } from '../layoutParts';

const sky = { x: 24, y: 44, width: 644, height: 160 };
const step = { pays: true, x: 462, y: 340, width: 200 };

export default warriorPage(
  { height: 456 },
  {
    scene: [roundButton({ var: 'gasBtn', skin: 'ui/warrior/round_gas.png', label: '五氣', right: 20, y: 14 })],
    paper: [
      node('Box', { var: 'startView', ...sky }, [node('Image', { skin: 'ui/bg/growth_sky_night.png' })]),
      node('Box', { var: 'awakenView', ...sky }, [
        node('Image', { skin: 'ui/bg/growth_sky_ember.png' }),
        node('Sprite', { var: 'sealBox', x: 16, y: 32 }),
        node('Box', { var: 'awakenText', x: 316, y: 34, width: 310, height: 44 }),
        node('Box', { var: 'shenBox', x: 316, y: 82, width: 310, height: 44 }, [
          node('Box', { var: 'shenText', width: 256, height: 44 }),
          iconButton('rule', { var: 'shenBtn', x: 262, centerY: 0 }),
        ]),
      ]),
      node('Box', { var: 'skillBox', x: 28, y: 218, width: 636, height: 90 }),
      node('Box', { var: 'riseBox', x: 28, y: 330, width: 190, height: 100 }, [
        node('Box', { var: 'currText', width: 72, height: 96 }),
        skin('riseArrow', { centerX: 0, y: 48, anchorY: 0.5 }),
        node('Box', { var: 'nextText', x: 118, width: 72, height: 96 }),
      ]),
      node('Box', { var: 'costBox', x: 226, y: 324, width: 224, height: 120 }),
      node('Box', { var: 'endText', x: 28, y: 350, height: 56 }),
      button({ var: 'activateBtn', label: '點亮', ...step, pays: 'each' }),
      button({ var: 'upgradeBtn', label: '升星', ...step }),
      button({ var: 'toAwaken', label: '覺醒', ...step }),
      button({ var: 'awakenUpBtn', label: '點燃', ...step, pays: 'each' }),
      button({ var: 'awakenBtn', label: '覺醒', ...step }),
    ],
    foot: [button({ var: 'resetBtn', kind: 'secondary', label: '覺醒重置', x: 478, bottom: 12 })],
  },
);
