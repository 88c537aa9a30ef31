/*
 * Gives the frame of a gift popup without title, poster or button label, since `PlatformGiftView`
 * sets these from the errand and the gift's state.
 */
import { button, node, posterFrame, well } from '@/component/layout';

export default posterFrame({ mark: '禮', posterHeight: 340, height: 800 }, [
  node('Box', { var: 'stepsBox', x: 36, y: 374, width: 600, height: 112 }),
  well({ x: 24, y: 504, width: 624, height: 140 }),
  node('Box', { var: 'awardBox', x: 36, y: 522, width: 600, height: 104 }),
  button({ var: 'receiveBtn', centerX: 0, width: 280, bottom: 48 }),
  node('Box', { var: 'stampBox', x: 336, y: 712 }),
]);
