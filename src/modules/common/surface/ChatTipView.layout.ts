/*
 * Places the chat band and its two buttons. Both buttons take the same place at the right edge, so
 * one of them has to be hidden; being 68 high on a view of 52, they stand out by 8 above and
 * below.
 */
import { node, veil } from '@/component/layout';

export default node('View', { width: 244, height: 52 }, [
  node('Box', { var: 'bandBox', x: 0, width: 212, height: 52 }, [
    veil({ x: 0, y: 0, width: 212, height: 52 }),
    node('Button', { skin: 'ui/main/button_chat.png', x: 2, width: 44, height: 44, centerY: 0 }),
    node('Sprite', { var: 'redTip', x: 36, y: 0 }),
    node('Sprite', { var: 'masPanel', x: 50, y: 4, width: 156, height: 44 }),
  ]),
  node('Button', { var: 'hideBtn', skin: 'ui/main/button_chat_left.png', right: 0, width: 36, height: 68, centerY: 0 }),
  node('Button', {
    var: 'showBtn',
    skin: 'ui/main/button_chat_right.png',
    right: 0,
    width: 36,
    height: 68,
    centerY: 0,
  }),
  node('Sprite', { var: 'showTip', x: 238, y: 0 }),
]);
