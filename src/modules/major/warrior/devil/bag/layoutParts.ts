import { node, panel } from '@/component/layout';

export const FOOT = 120;

/** The stones' cave over a panel that fills the rest of the page. */
export const cave = () =>
  [
    node('Image', { skin: 'ui/bg/devil_bag_bg.jpg', x: 0, y: 70, width: 720, height: 300 }),
    panel({ left: 14, right: 14, top: 336, bottom: FOOT, ridge: true }),
  ] as const;
