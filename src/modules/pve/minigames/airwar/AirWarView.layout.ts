/*
 * Lays out the flight's screen: empty layers for the figures, and over them the score, hit points,
 * boss bar, title and buttons. Most sprites are empty here; AirWarView and its helpers draw into
 * them by their `var` names. The readouts take no touches, so a finger on them can still lead the
 * hero.
 */
import { node, skin } from '@/component/layout';

/** The bar of a boss, and the filling inside of its line. */
const BAR = { width: 460, height: 30 };
/**
 * No width here: `drawBossBar` sets it, taking `x` as the margin on both sides. A full bar is 460
 * - 2 * 5 = 450 wide, one at half 225. `redBar` lies below and shrinks after `blueBar`.
 */
const filling = { x: 5, y: 5, height: 20 };
/**
 * `starView` sits at the button's middle, 74, and its star's own middle 46 + 22 = 68 to the right,
 * 6 inside the edge.
 */
const RING = 148;

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'bgLayer' }),
  node('Sprite', { var: 'fgLayer' }),
  node('Box', { var: 'dynamicLayer', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Sprite', { var: 'heartView' }),
  node('Sprite', { var: 'woundView' }),
  node('Box', { var: 'infoView', x: 20, bottom: 28, width: 400, height: 96, mouseEnabled: false }, [
    node('Box', { var: 'scoreView', x: 0, y: 0, width: 400, height: 44 }),
    node('Sprite', { var: 'hpView', x: 0, y: 54 }),
  ]),
  node('Box', { var: 'hpBg', centerX: 0, top: 74, width: BAR.width, height: BAR.height, mouseEnabled: false }, [
    skin('barBg', { left: 0, right: 0, top: 0, height: BAR.height }),
    skin('barFill', { var: 'redBar', ...filling }),
    skin('barFillRed', { var: 'blueBar', ...filling }),
  ]),
  node('Sprite', { var: 'nameView', x: 360, y: 52 }),
  node('Box', { var: 'pointTitleBg', centerX: 0, top: 250, width: 560, height: 200, mouseEnabled: false }, [
    node('Image', { skin: 'ui/smallgame/airwar/title_bg.png', left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'pointTitleView', x: 280, y: 74 }),
  ]),
  node(
    'Button',
    { var: 'skillBtn', skin: 'ui/smallgame/airwar/btn_skill.png', right: 28, bottom: 96, width: RING, height: RING },
    [
      node('Sprite', { var: 'skillProgress' }),
      node('Sprite', { var: 'starView', x: RING / 2, y: RING / 2 }, [
        node('Image', { skin: 'ui/smallgame/airwar/skill_star.png', x: 46, y: -22, width: 44, height: 44 }),
      ]),
      node('Sprite', { var: 'skillView', x: RING - 26, y: RING - 22 }),
    ],
  ),
  node('Button', {
    var: 'settingBtn',
    skin: 'ui/smallgame/airwar/btn_pause.png',
    right: 20,
    top: 20,
    width: 68,
    height: 68,
  }),
]);
