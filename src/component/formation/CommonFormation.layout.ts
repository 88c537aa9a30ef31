import { backButton, bottomBar, button, label, list, node, onPaper, panel, well } from '@/component/layout';

const small = { width: 186, labelSize: 27, y: 16 } as const;

/** The field above, and a sheet of paper with the heroes below it. */
export default node('View', { width: 720, height: 1280 }, [
  node('Sprite', { var: 'groundView' }),
  node('Sprite', { var: 'container' }),
  node(
    'Image',
    { var: 'elfView', skin: 'ui/fight/formation/position_bg.png', width: 300, height: 64, visible: false },
    [list({ var: 'elfListView', x: 12, y: 7, width: 266, height: 50, repeatY: 1, spaceX: 4, scroll: 'none' })],
  ),
  node('Box', { var: 'contentView', left: 0, right: 0, bottom: 0, height: 478 }, [
    panel({ left: -28, right: -28, top: 0, bottom: -16, ridge: false }),
    node('Box', { var: 'filterBox', x: 26, y: 15 }),
    well({ var: 'listWell', x: 18, y: 76, width: 684, height: 288 }),
    label({ text: '長按可查看夥伴詳情', fontSize: 20, color: onPaper.soft, centerX: 0, y: 80, height: 30 }),
    list({ var: 'warriorListView', x: 28, y: 120, width: 664, height: 234, repeatX: 6, spaceX: 8, spaceY: 20 }),
    bottomBar([
      backButton(),
      button({ ...small, var: 'formationGroupBtn', label: '編組列表', kind: 'secondary', x: 116 }),
      button({ ...small, var: 'autoFormationBtn', label: '一鍵上陣', kind: 'secondary', x: 312 }),
      button({ ...small, var: 'startBtn', label: '開始戰鬥', pays: true, x: 508 }),
    ]),
  ]),
  node('Sprite', { var: 'refreshView' }),
]);
