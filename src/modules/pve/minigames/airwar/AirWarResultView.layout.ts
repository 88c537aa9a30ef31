/*
 * Lays out the result of a flight in two boxes of the same size and place: the picture behind,
 * which takes no mouse input, and the paper with its facts and buttons in front. The vars given
 * here become the fields that the view fills, so renaming one means changing the view too.
 */
import { bar, button, node, onPaper, panel, title } from '@/component/layout';

/**
 * The paper ends at 584 + 372 = 956, which leaves 40 pixels above the buttons at 996.
 */
const PANEL = { x: 24, y: 584, width: 672, height: 372 };

/**
 * One row of the paper: label, bar and number. The const type parameter keeps the name literal, so
 * that 'enemy' yields enemyBar and enemyLabel as typed fields, which the view's tell looks up by
 * the same names.
 */
const fact = <const Name extends string>(name: Name, label: string, y: number) =>
  node('Box', { x: 0, y, width: PANEL.width, height: 52 }, [
    title({ text: label, fontSize: 26, x: 56, y: 2, height: 44 }),
    bar({ var: `${name}Bar`, x: 176, y: 12, width: 300, height: 26 }),
    title({ var: `${name}Label`, fontSize: 28, color: onPaper.number, x: 496, y: 2, height: 44 }),
  ]);

/** Who has flown before the disc, then what he has done, then where he may go. */
export default node('View', { width: 720 }, [
  node('Box', { var: 'contentBox', centerX: 0, centerY: -8, width: 720, height: 1130, mouseEnabled: false }, [
    node('Image', { var: 'lightImg', skin: 'ui/bg/fight_result_win_light.png', x: 0, y: 0, width: 720, height: 720 }),
    node('Image', { var: 'discImg', x: 360, y: 330, anchorX: 0.5, anchorY: 0.5 }),
    node('Image', { var: 'heroImg', x: 40, y: 52, width: 640, height: 520 }),
    node('Image', {
      var: 'verdictImg',
      skin: 'ui/bg/fight_result_win_text.png',
      x: 600,
      y: 179,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  ]),
  node('Box', { centerX: 0, centerY: -8, width: 720, height: 1130 }, [
    node('Box', { var: 'paperBox', ...PANEL }, [
      panel({ x: 0, y: 0, width: PANEL.width, height: PANEL.height }),
      title({ var: 'stageLabel', fontSize: 30, color: onPaper.number, centerX: 0, y: 32, height: 46 }),
      title({ var: 'wordLabel', fontSize: 24, color: onPaper.soft, centerX: 0, y: 84, height: 40 }),
      fact('enemy', '妖物', 142),
      fact('boss', '大妖', 206),
      fact('point', '進度', 270),
    ]),
    node('HBox', { var: 'buttonBox', centerX: 0, y: 996, height: 76, space: 20 }, [
      button({ var: 'exitBtn', label: '退出', kind: 'secondary', width: 196 }),
      button({ var: 'againBtn', label: '再來一次', kind: 'secondary', width: 196 }),
      button({ var: 'confirmBtn', label: '下一關', width: 196 }),
    ]),
  ]),
]);
