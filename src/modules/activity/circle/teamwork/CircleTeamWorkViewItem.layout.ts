/*
 * Lays out one award card: day and sales along the top, awards and sale bar on the left, button on
 * the right. The 430 of `saleBox` becomes the length of the SaleBar.
 */
import { node, skin, smallButton } from '@/component/layout';

export default node('View', { width: 644, height: 226 }, [
  skin('wareCard', { var: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'dayBox', x: 22, y: 0, width: 200, height: 46 }),
  node('Box', { var: 'infoBox', right: 22, y: 0, width: 340, height: 46 }),
  node('Box', { var: 'awardBox', x: 22, y: 62, width: 400, height: 76 }),
  node('Box', { var: 'saleBox', x: 22, y: 148, width: 430, height: 68 }),
  node('Box', { var: 'stateBox', right: 22, y: 104, width: 150, height: 60 }, [
    smallButton({ var: 'button', x: 0, y: 0, width: 150, height: 60, labelSize: 26 }),
  ]),
]);
