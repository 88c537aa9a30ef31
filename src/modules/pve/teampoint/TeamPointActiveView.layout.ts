/*
 * Both buttons share one spot because the view shows just one of them; the message and the
 * countdown are written into empty boxes.
 */
import { button, node, posterFrame } from '@/component/layout';

export default posterFrame({ title: '關卡解鎖', mark: '魔', posterHeight: 486, height: 770 }, [
  node('Box', { var: 'messageBox', x: 60, y: 520, width: 552, height: 80 }),
  button({ var: 'fightBtn', label: '前往挑戰', centerX: 0, y: 616 }),
  button({ var: 'okBtn', label: '確定', centerX: 0, y: 616 }),
  node('Box', { var: 'timeBox', x: 60, y: 706, width: 552, height: 36 }),
]);
