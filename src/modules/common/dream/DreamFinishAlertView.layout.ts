/*
 * Lays out the ending alert. The background and the two edge images are tied to the sides of the
 * view, while the content stands in a box of 720 × 1280 that is centred in the height.
 */
import { button, gold, label, list, node, onDark, skin, title, veil } from '@/component/layout';

/**
 * The const type parameters keep names such as "awardImg" as literals, so that the view's type can
 * know them. The list is 104 high, the size of one award cell, which leaves 16 above and below it
 * in a strip of 136.
 */
const strip = <const Box extends string, const Awards extends string>(
  name: Box,
  awards: Awards,
  text: string,
  y: number,
) =>
  node('Box', { var: name, x: 50, y, width: 620, height: 136 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ text, color: gold[100], x: 32, height: 136 }),
    list({ var: awards, scroll: 'x', x: 200, y: 16, width: 400, height: 104, repeatY: 1, spaceX: 28 }),
  ]);

/**
 * The three buttons share one row and okBtn overlaps the other two, so it must not show together
 * with them; the view's draw() sees to that.
 */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/dream_finish_bg.jpg', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { var: 'topImg', skin: 'dream/finish_top.png', top: 0, width: 720, height: 420 }),
  node('Image', { var: 'bottomImg', skin: 'dream/finish_bottom.png', bottom: 0, width: 720, height: 420 }),
  node('Box', { width: 720, height: 1280, centerY: 0 }, [
    node('Box', { var: 'infoBox', y: 180, width: 720, height: 520 }),
    node('Image', { var: 'titleImg', skin: 'dream/finish_title.png', x: 360, y: 110, anchorX: 0.5, anchorY: 0.5 }),
    node('Box', { var: 'finishBg', x: 170, y: 610, width: 380, height: 76 }, [
      skin('titleBoard', { left: 0, right: 0, top: 0, bottom: 0 }),
      title({ var: 'nameLabel', fontSize: 38, color: gold[100], centerX: 0, height: 72 }),
      node('Box', { var: 'newImg', x: -12, y: -14 }),
    ]),
    label({ var: 'title', fontSize: 24, color: onDark.text, centerX: 0, y: 714, height: 40 }),
    strip('awardImg', 'awardList', '結局獎勵', 786),
    strip('allAwardImg', 'allAwardList', '全結局獎勵', 940),
    node('Box', { var: 'buttonBox', y: 1124, width: 720, height: 76 }, [
      button({ var: 'returnBtn', kind: 'secondary', label: '返回', x: 116, y: 0 }),
      button({ var: 'pathBtn', label: '前往領取', x: 384, y: 0 }),
      button({ var: 'okBtn', label: '我知道了', x: 250, y: 0 }),
    ]),
  ]),
]);
