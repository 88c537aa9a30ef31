import { button, gold, ink, node, painting, type Tree, title } from '@/component/layout';
import { onPainting } from '../layoutParts';

/** Of the buttons below the cards. */
export const BUTTONS_Y = 1160;

/** The pool's painting in the dark, the table for four cards above each other, and what ends the show in `endBox`. */
export const resultFrame = <const Children extends readonly Tree[]>(ending: Children) =>
  node('View', { width: 720 }, [
    painting(),
    node('Image', { skin: 'ui/bg/summon_veil.png', left: 0, right: 0, top: 0, bottom: 0 }),
    onPainting([
      title({ text: '召喚結果', fontSize: 48, color: gold[100], stroke: 6, strokeColor: ink[900], x: 34, y: 40 }),
      node('Sprite', { var: 'raysView', x: 360, y: 565, visible: false }),
      node('Box', { var: 'table', x: 360, y: 24, width: 720, height: 1082, anchorX: 0.5 }),
      node('Box', { var: 'endBox', x: 0, y: 0, width: 720, height: 1280, mouseThrough: true, visible: false }, ending),
      button({ var: 'quicklyBtn', label: '快速翻牌', centerX: 0, y: BUTTONS_Y, visible: false }),
    ]),
  ]);
