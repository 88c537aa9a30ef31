import { popupFrame, scrollPanel, well } from '@/component/layout';

/** A high paper that scrolls, for texts that the player reads before he agrees. */
export const pageFrame = (title: string) =>
  popupFrame({ title, width: 680, height: 952 }, [
    well({ x: 45, y: 66, width: 590, height: 840 }),
    scrollPanel({ var: 'pagePanel', x: 55, y: 76, width: 570, height: 820 }),
  ]);
