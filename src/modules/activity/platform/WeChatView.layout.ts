/*
 * Lays out a row for searching the account, with a copy button, and one for scanning above the
 * code. The code has a margin of (312 - 280) / 2 = 16 in its well.
 */
import { node, posterFrame, smallButton, well } from '@/component/layout';

export default posterFrame(
  { title: '關注公眾號', mark: '訊', poster: 'ui/bg/poster/account.png', posterHeight: 340, height: 860 },
  [
    node('Box', { var: 'searchBox', x: 44, y: 378, width: 460, height: 50 }),
    smallButton({ var: 'copyBtn', label: '複製', right: 40, y: 378 }),
    node('Box', { var: 'scanBox', x: 44, y: 440, width: 584, height: 50 }),
    well({ centerX: 0, y: 508, width: 312, height: 312 }),
    node('Image', { var: 'code', centerX: 0, y: 524, width: 280, height: 280 }),
  ],
);
