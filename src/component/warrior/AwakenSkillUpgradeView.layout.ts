import { button, node, popupFrame, skin, title, well } from '@/component/layout';

const side = <const Icon extends string, const Text extends string>(icon: Icon, text: Text) =>
  [
    well({ x: 0, y: 0, width: 270, height: 270 }),
    node('Box', { var: icon, x: 82, y: 28, width: 106, height: 106 }),
    node('Box', { var: text, x: 14, y: 146, width: 242, height: 104 }),
  ] as const;

export default popupFrame({ title: '升級技能', mark: '覺', height: 680 }, [
  title({ var: 'nameLabel', fontSize: 30, centerX: 0, y: 60, height: 44 }),
  node('Box', { var: 'currBox', y: 116, width: 270, height: 270 }, side('currIcon', 'currText')),
  node('Box', { var: 'nextBox', x: 362, y: 116, width: 270, height: 270 }, [
    ...side('nextIcon', 'nextText'),
    skin('riseArrow', { x: -26, y: 72, anchorX: 0.5, anchorY: 0.5 }),
  ]),
  node('Box', { var: 'costBox', x: 36, y: 410, width: 600, height: 120 }),
  node('Box', { var: 'tipBox', x: 36, y: 440, width: 600, height: 50 }),
  button({ var: 'upgradeBtn', pays: true, centerX: 0, bottom: 52 }),
]);
