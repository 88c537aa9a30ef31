import { button, node, onPaper, panel, roundButton, skin, title } from '@/component/layout';

const [HEAD, FOOT, MARGIN] = [108, 106, 14];
const PAPER = 366;
/** The plate with the power hangs into it, above the heads and their red dots. */
const STRIP = 156;
const picture = { left: 0, right: 0, top: HEAD, bottom: FOOT + MARGIN + PAPER + STRIP };

/** The partner before his disc, all others below him, and what his next step takes on paper. */
export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Box', { left: 0, right: 0, bottom: FOOT + MARGIN + PAPER, height: STRIP }, [
    skin('lacquerTop', { left: 0, right: 0, top: 0, bottom: 0 }),
    node('List', {
      var: 'partnerList',
      x: 14,
      width: 692,
      y: 39,
      height: 108,
      repeatY: 1,
      spaceX: 14,
      hScrollBarSkin: '',
    }),
  ]),
  node('Box', { var: 'bgBox', x: MARGIN, width: 692, bottom: FOOT + MARGIN, height: PAPER }, [
    panel({ x: 0, y: 0, width: 692, height: PAPER }),
    node('Box', { var: 'rowBox', x: 30, y: 10, width: 632, height: 120 }),
    node('Box', { var: 'moreBox', x: 30, y: 151, width: 632, height: 92 }),
    node('Box', { var: 'costBox', x: 179, y: 250, width: 76, height: 106 }),
    button({ var: 'upBtn', label: '升級', pays: 'each', x: 293, y: 256 }),
    title({ var: 'noteLabel', color: onPaper.warn, fontSize: 28, centerX: 0, y: 270, height: 60 }),
  ]),
  node('Box', { var: 'showBox', ...picture }),
  node('Box', { var: 'sideBox', ...picture }, [
    node('Box', { var: 'skillBox', right: 14, width: 118, top: 108, bottom: 16 }),
    roundButton({ var: 'chainBtn', right: 33, y: 14 }),
    node('Box', { var: 'markBox', right: 134, y: 32, width: 96, height: 44 }),
    roundButton({ var: 'switchBtn', right: 33, y: 112, skin: 'ui/dragon/chain_skill.png', visible: false }),
  ]),
]);
