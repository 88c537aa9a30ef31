/*
 * Puts two buttons below the shared popup list. The label of resetBtn is a starting value, which
 * the view replaces with a countdown during a wait.
 */
import { button, popupFrame } from '@/component/layout';
import { popupList } from './layoutParts';

export default popupFrame({ title: '推薦好友', mark: '緣', width: 640, height: 950 }, [
  ...popupList('暫時沒有可推薦的人', 716),
  button({ var: 'resetBtn', kind: 'secondary', label: '換一批', x: 80, bottom: 34 }),
  button({ var: 'fastAddBtn', label: '一鍵添加', x: 340, bottom: 34 }),
]);
