import { board, bossPage, button, node, veil } from '@/component/layout';

export default bossPage(
  { title: '試鋒首領', mark: '鋒', picture: 'ui/bg/sharpplus/boss.jpg' },
  [
    node('Box', { var: 'scoreBox', right: 10, top: 212, width: 270, height: 94 }),
    node('Box', { var: 'recommendBg', right: 10, top: 316, width: 194, height: 76 }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Box', { var: 'recommendBox', x: 12, y: 6, width: 170, height: 64 }),
    ]),
    board({ left: 14, right: 14, bottom: 112, height: 284 }),
    node('Box', { var: 'hurtBox', x: 40, bottom: 320, width: 440, height: 50 }),
    button({ var: 'awardBtn', kind: 'secondary', label: '傷害獎勵', right: 36, bottom: 302, width: 170 }),
    node('Box', { var: 'awardPanel', x: 36, bottom: 190, width: 648, height: 116 }),
    node('Box', { var: 'hintBox', x: 40, bottom: 130, width: 640, height: 44 }),
  ],
  [],
);
