import { button, gold, ink, node, painting, panel, sealMark, type Tree, title } from '@/component/layout';

type Parts = readonly Tree[];

/** The sheet of a pool stands so far above the foot of the stage. */
export const FOOT = 122;
export const SHEET = { width: 692, height: 274 };

/** What stands in the painting of a page, as on the lowest stage. */
export const onPainting = <const Children extends Parts>(children: Children) =>
  node('Box', { var: 'sceneBox', x: 0, width: 720, height: 1280, centerY: 0, mouseThrough: true }, children);

/** Four characters in the upper left corner, with the seal of summoning. */
const cornerTitle = (text: string, top = 70) =>
  node('Box', { x: 26, top, width: 300, height: 70, mouseEnabled: false }, [
    title({ var: 'titleLabel', text, fontSize: 56, color: gold[100], stroke: 8, strokeColor: ink[900], height: 70 }),
    sealMark({ text: '召', x: 244, y: 20 }),
  ]);

const drawButtons = () =>
  node('Box', { var: 'drawBox', x: 0, y: 104, width: SHEET.width, height: 150 }, [
    node('Box', { var: 'oneCostBox', x: 76, y: 0, width: 240, height: 36 }),
    node('Box', { var: 'tenCostBox', x: 376, y: 0, width: 240, height: 36 }),
    button({ var: 'oneBtn', label: '召喚1次', pays: true, kind: 'secondary', x: 76, y: 38, width: 240 }),
    button({ var: 'tenBtn', label: '召喚10次', pays: true, x: 376, y: 38, width: 240 }),
  ]);

/** A pool's page: who stands in its painting, and a sheet with two lines to fill above the buttons that draw. */
export const poolPage = <const Scene extends Parts, const Sheet extends Parts, const More extends Parts = readonly []>(
  name: string,
  scene: Scene,
  sheet: Sheet,
  more?: More,
) =>
  node('View', { width: 720 }, [
    painting(),
    onPainting(scene),
    cornerTitle(name),
    ...((more ?? []) as More),
    node('Box', { var: 'contentView', x: 14, bottom: FOOT, ...SHEET }, [
      panel({ x: 0, y: 0, ...SHEET }),
      node('Box', { var: 'currencyBox', right: 6, y: -52, width: 176, height: 40 }),
      drawButtons(),
      ...sheet,
    ]),
  ]);
