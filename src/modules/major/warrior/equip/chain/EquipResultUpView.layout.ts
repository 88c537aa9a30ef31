/*
 * Lays out a 720 by 1280 stage for the announcement of a new level. The nodes with a `var` are the
 * ones the view reaches by name to fill, animate or listen to. The band between y 282 and y 730
 * stays free because the view puts its cards there, and `hintLabel` starts hidden until the view
 * shows it.
 */
import { button, heading, ink, label, node, onDark, paper, skin, title } from '@/component/layout';

/**
 * Centres a part on its parent's origin, so that `titleSp` grows from its own middle when its
 * scale is animated.
 */
const middle = { anchorX: 0.5, anchorY: 0.5, x: 0, y: 0 };

export default node('View', { width: 720 }, [
  node('Box', { var: 'box', width: 720, height: 1280, centerY: 0 }, [
    node('Sprite', { var: 'titleSp', x: 360, y: 150 }, [
      skin('discHalo', { ...middle, scaleX: 1.3, scaleY: 1.3 }),
      skin('disc', { ...middle, scaleX: 1.3, scaleY: 1.3 }),
      title({ text: '啟靈提升', fontSize: 72, color: paper[50], stroke: 10, strokeColor: ink[900], ...middle }),
    ]),
    title({
      var: 'activateTipSp',
      fontSize: 28,
      color: onDark.number,
      stroke: 5,
      strokeColor: ink[900],
      centerX: 0,
      y: 282,
      height: 40,
    }),
    label({
      var: 'replaceTipSp',
      text: '三選其一，之後可隨時更換',
      color: onDark.soft,
      centerX: 0,
      y: 730,
      height: 34,
    }),
    node('Box', { var: 'propTitleSp', y: 786, width: 720 }, [
      heading({ text: '啟靈屬性', color: onDark.text, x: 0, width: 720, y: 0 }),
    ]),
    node('Box', { var: 'propBgSp', x: 80, y: 836 }),
    button({ var: 'pathBtn', label: '前往啟靈', x: 250, y: 1080 }),
    label({
      var: 'hintLabel',
      text: '點擊空白處關閉',
      color: onDark.soft,
      centerX: 0,
      y: 1226,
      height: 32,
      visible: false,
    }),
  ]),
]);
