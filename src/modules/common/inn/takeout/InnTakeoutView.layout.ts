/*
 * Describes the takeout screen as data: a head picture, the opening hours, the score bar and one
 * area for orders. Each var is a name under which InnTakeoutView can reach the part, so renaming
 * one that it uses breaks the view. orderList and orderPanel share the same place in orderBox, and
 * the view shows one of them at a time.
 */
import {
  backButton,
  bottomBar,
  button,
  fullFrame,
  label,
  list,
  node,
  onDark,
  onPaper,
  panel,
  title,
  titleBar,
  veil,
} from '@/component/layout';

/**
 * The list's height of 612 leaves 116 for each of five rows with four gaps of 8 between them. The
 * customer is mirrored by scaleX -1, so from x 700 the picture reaches left to 220, not right to
 * 1180.
 */
export default fullFrame({ paperFrom: 360 }, [
  node('Image', { var: 'headImg', skin: 'ui/bg/takeout_bg.jpg', y: -240, width: 720, height: 604 }),
  titleBar({ title: '外送', mark: '送' }),
  veil({ var: 'hoursBg', centerX: 0, y: 314, width: 300, height: 40 }),
  label({ var: 'hoursLabel', color: onDark.text, centerX: 0, y: 314, height: 40 }),
  node('Box', { var: 'barBox', x: 20, y: 376, width: 680, height: 116 }),

  node('Box', { var: 'orderBox', x: 0, y: 500, width: 720, height: 660 }, [
    list({ var: 'orderList', x: 20, y: 0, width: 680, height: 612, repeatX: 1, spaceY: 8 }),
    node('Box', { var: 'orderPanel', x: 0, y: 0, width: 720, height: 660 }, [
      node('Image', { skin: 'ui/bg/takeout_door.jpg', x: 20, y: 0, width: 680, height: 320 }),
      node('Image', { var: 'customerImg', x: 700, y: -44, width: 480, height: 560, scaleX: -1 }),
      node('Box', { var: 'bubbleBox', x: 318, y: 150, width: 1, height: 1 }),
      panel({ x: 14, y: 284, width: 692, height: 376, ridge: false }),
      title({ var: 'nameLabel', fontSize: 30, color: onPaper.text, x: 44, y: 304, height: 44 }),
      label({ var: 'descLabel', color: onPaper.soft, x: 44, y: 348, height: 32 }),
      label({ text: '報酬', fontSize: 20, color: onPaper.soft, x: 44, y: 390, height: 28 }),
      node('Box', { var: 'awardBox', x: 44, y: 420, width: 300, height: 88 }),
      label({ text: '極速送達', fontSize: 20, color: onPaper.soft, x: 384, y: 390, height: 28 }),
      node('Box', { var: 'extraBox', x: 384, y: 420, width: 290, height: 88 }),
      node('Box', { var: 'timeBox', x: 40, y: 516, width: 640, height: 36 }),
      button({ var: 'giveUpBtn', kind: 'secondary', label: '放棄', x: 128, y: 560 }),
      button({ var: 'goBtn', label: '立即前往', x: 372, y: 560 }),
    ]),
  ]),
  bottomBar([backButton()]),
]);
