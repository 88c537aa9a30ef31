import { emptyNote, node, tabBar } from '@/component/layout';

/** The tabs stand on the sunk area of a page whose sheet is so high. */
export const tabsAbove = (sheet: number) => sheet + 36;

export default node('View', { width: 720 }, [
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  emptyNote({ text: '活動已經結束！', centerX: 0, centerY: -60 }),
  tabBar({ x: 44, bottom: tabsAbove(760) }),
]);
