import { bar, button, node, onPaper, posterFrame, title, veil, well } from '@/component/layout';

const COLUMNS = [36, 346];
/** What a draw brings, what it costs, and its button. */
const draw = <const Gain extends string, const Cost extends string, const Btn extends string>(
  x: number,
  gain: Gain,
  cost: Cost,
  btn: Btn,
  label: string,
) =>
  node('Box', { x, y: 680, width: 290, height: 216 }, [
    well({ x: 0, y: 0, width: 290, height: 212 }),
    title({ text: label, fontSize: 25, color: onPaper.soft, centerX: 0, y: 12, height: 34 }),
    node('Box', { var: gain, x: 10, y: 46, width: 270, height: 40 }),
    node('Box', { var: cost, x: 10, y: 86, width: 270, height: 34 }),
    button({ var: btn, label: '招財', x: 45, y: 124, width: 200, height: 70 }),
  ]);
const path = <const Award extends string, const Link extends string>(y: number, award: Award, link: Link) => [
  node('Box', { var: award, x: 44, y, width: 420, height: 38 }),
  node('Box', { var: link, x: 480, y, width: 150, height: 38 }),
];

export default posterFrame(
  { title: '招財', mark: '棧', poster: 'ui/bg/inn_draw_bg.png', posterHeight: 430, height: 926 },
  [
    veil({ x: 30, y: 450, width: 612, height: 96 }),
    node('Box', { var: 'stageBox', x: 50, y: 456, width: 440, height: 36 }),
    bar({ var: 'bar', x: 50, y: 498, width: 440 }),
    node('Box', { var: 'awardBox', x: 540, y: 454, width: 88, height: 88 }),
    ...path(566, 'levelAwardBox', 'levelPathBox'),
    ...path(612, 'gradeAwardBox', 'gradePathBox'),
    draw(COLUMNS[0], 'jadeGainBox', 'jadeCostBox', 'drawBtn', '靈玉招財'),
    draw(COLUMNS[1], 'copperGainBox', 'copperCostBox', 'drawMoneyBtn', '銅錢招財'),
  ],
);
