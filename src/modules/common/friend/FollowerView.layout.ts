/*
 * Adds a crystal count at the top and two buttons at the bottom to the shared page, under the
 * names that FollowerView and CrystalPage use.
 */
import { button } from '@/component/layout';
import { count, PAPER_TOP, page } from './layoutParts';

export default page('暫時沒有人關注你', [
  count('crystalLabel', 'icon_crystal', 176, PAPER_TOP + 14),
  button({ var: 'fastAddBtn', kind: 'secondary', label: '一鍵添加', x: 244, bottom: 12 }),
  button({ var: 'fastReceiveBtn', label: '一鍵領取', x: 478, bottom: 12 }),
]);
