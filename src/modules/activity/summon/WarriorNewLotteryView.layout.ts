import { node, smallButton } from '@/component/layout';
import { poolPage, SHEET } from './layoutParts';

export default poolPage(
  '新手召喚',
  [node('Box', { var: 'bgView', x: 0, y: 150, width: 720, height: 710 })],
  [
    node('Sprite', { var: 'timeBg', x: 6, y: -32 }),
    node('Box', { var: 'nextAwardSp', x: 30, y: 20, width: SHEET.width - 60, height: 46 }),
    node('Box', { var: 'restSp', x: 30, y: 66, width: SHEET.width - 60, height: 30 }),
    node('Box', { var: 'fastBox', x: 524, y: 14, width: 140, height: 84 }, [
      node('Box', { var: 'fastCostBox', x: 0, y: 0, width: 140, height: 34 }),
      smallButton({ var: 'fastBtn', label: '全部召喚', pays: true, kind: 'secondary', x: 0, y: 34, width: 140 }),
    ]),
  ],
);
