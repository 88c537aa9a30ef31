/*
 * Adds to the shared page a crystal count and a way to the recommendations at the top, and two
 * buttons at the bottom. These two stand at the same x as those of the followers, so they don't
 * jump on a change of tab.
 */
import { button, smallButton } from '@/component/layout';
import { count, PAPER_TOP, page } from './layoutParts';

export default page('還沒有好友，去結識幾位吧', [
  count('crystalLabel', 'icon_crystal', 176, PAPER_TOP + 14),
  smallButton({ var: 'recommendBtn', kind: 'secondary', label: '推薦好友', width: 140, right: 176, y: PAPER_TOP + 10 }),
  button({ var: 'fastSendBtn', kind: 'secondary', label: '一鍵贈送', x: 244, bottom: 12 }),
  button({ var: 'fastReceiveBtn', label: '一鍵領取', x: 478, bottom: 12 }),
]);
