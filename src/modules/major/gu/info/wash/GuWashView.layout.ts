import { button, heading, iconButton, node, onPaper, skin, title } from '@/component/layout';
import { guPage } from '../../layoutParts';

const action = { width: 154, y: 388 } as const;

export default guPage(492, [
  node('Box', { var: 'talentLevelBg', x: 24, y: 32, width: 164, height: 50 }, [
    skin('plate', { x: 0, y: 0, width: 164, height: 50 }),
  ]),
  heading({ text: '洗髓', fontSize: 24, x: 220, width: 252, y: 44 }),
  iconButton('arrowRound', { var: 'switchBtn', x: 540, y: 30 }),
  iconButton('rule', { var: 'tipBtn', x: 614, y: 32 }),
  node('Box', { var: 'attrList', x: 24, y: 96, width: 644, height: 216 }),
  node('Sprite', { var: 'mutateLink', x: 36, y: 305 }),
  node('Box', { var: 'countBox', x: 330, y: 322, width: 326, height: 36 }),
  node('Box', { var: 'costBox', x: 36, y: 368, width: 120, height: 112 }),
  button({ var: 'discardBtn', kind: 'secondary', label: '放棄', x: 174, ...action }),
  button({ var: 'saveBtn', label: '保存', x: 340, ...action }),
  button({ var: 'washBtn', label: '洗髓', pays: true, x: 506, ...action }),
  button({ var: 'talentBtn', label: '天賦突破', pays: true, x: 426, y: 388, width: 234 }),
  title({ var: 'maxLabel', text: '天賦已臻化境', color: onPaper.warn, centerX: 0, y: 404, height: 44 }),
]);
