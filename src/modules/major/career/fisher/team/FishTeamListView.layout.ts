/*
 * Lays out the popup of the teams, whose list ends at 836 and leaves 20 free above the two
 * buttons.
 */
import { button, emptyNote, list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '釣術比拼', mark: '賽', height: 960 }, [
  emptyNote({ text: '還沒有隊伍，不如自己召集', centerX: 0, y: 280 }),
  list({ var: 'teamList', x: 24, y: 56, width: 624, height: 780, repeatX: 1, spaceY: 10 }),
  button({ var: 'createBtn', kind: 'secondary', label: '創建隊伍', x: 92, y: 856 }),
  button({ var: 'joinBtn', label: '快速加入', x: 360, y: 856 }),
]);
