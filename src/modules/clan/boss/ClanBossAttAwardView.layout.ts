import { emptyNote, list, node, onPaper, panel, rowOwn, skin, title } from '@/component/layout';

/** Above the bar at the foot. The boss looks over its edge, and takes what the stage has to spare. */
const [HEAD, FOOT, LIST] = [84, 122, 890];

const sum = <const Var extends string>(name: Var, caption: string, x: number) =>
  node('Box', { x, y: 0, width: 316, height: 70 }, [
    rowOwn({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text: caption, fontSize: 22, color: onPaper.soft, x: 20, height: 70 }),
    title({ var: name, fontSize: 28, color: onPaper.number, right: 20, height: 70 }),
  ]);

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/clan_boss_bg.jpg', y: -420, width: 720, height: 1580 }),
  node('Box', { var: 'bossBox', left: 0, right: 0, top: HEAD, bottom: FOOT + LIST }, [
    node('Image', { var: 'bossImg', y: 8, width: 600, height: 560 }),
  ]),
  skin('page', { left: 0, right: 0, bottom: 0, height: FOOT + LIST - 30 }),
  node('Box', { x: 14, bottom: FOOT, width: 692, height: LIST }, [
    panel({ x: 0, y: 0, width: 692, height: LIST }),
    node('Box', { x: 24, y: 24, width: 644, height: LIST - 122 }, [
      list({ var: 'awardList', left: 0, right: 0, top: 0, bottom: 0, margin: '2,2,2,2', spaceY: 6 }),
      emptyNote({ text: '暫無獎勵', centerX: 0, centerY: 0 }),
    ]),
    node('Box', { x: 24, bottom: 22, width: 644, height: 70 }, [
      sum('totalAttView', '累計傷害', 0),
      sum('historyAttView', '單次最高', 328),
    ]),
  ]),
]);
