/*
 * A popup around a three-column list, which the view fills.
 */
import { list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '戰鬥底圖', width: 680, height: 700 }, [
  list({ var: 'imgList', x: 20, y: 76, width: 640, height: 590, repeatX: 3, spaceX: 10, spaceY: 12 }),
]);
