import { activityScreen, iconButton, itemCell, node, smallButton, well } from '@/component/layout';

const PAPER = { height: 880 };

export default activityScreen(PAPER, [
  node('Box', { var: 'warriorBg', x: 24, y: 22, width: 644, height: 116 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    itemCell({ var: 'cardBox', x: 12, y: 6 }),
    iconButton('plus', { var: 'addBtn', x: 40, y: 34, width: 48, height: 48 }),
    node('Box', { var: 'nameBox', x: 132, y: 12, width: 236, height: 44 }),
    node('Box', { var: 'noteBox', x: 132, y: 58, width: 236, height: 46 }),
    smallButton({ var: 'switchBtn', label: '更換', kind: 'secondary', right: 150, y: 33, width: 120 }),
    smallButton({ var: 'lockBtn', label: '鎖定', right: 16, y: 33, width: 120 }),
    smallButton({ var: 'linkBtn', right: 16, y: 33, width: 140 }),
  ]),
  node('Box', { x: 24, y: 152, width: 644, height: PAPER.height - 174 }, [
    node('List', { var: 'awardList', vScrollBarSkin: '', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8 }),
  ]),
]);
