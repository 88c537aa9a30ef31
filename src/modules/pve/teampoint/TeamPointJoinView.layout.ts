/*
 * Places two filters above a list of teams, with a note, a countdown box and two buttons below.
 * The lower parts are measured from the bottom edge: the note reaches up to 164 + 36 = 200, which
 * leaves 6 below the list's end at 206.
 */
import { button, emptyNote, list, node, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '組隊大廳', mark: '隊', height: 1090 }, [
  title({ text: '魔物', fontSize: 24, x: 30, y: 58, height: 50 }),
  node('Box', { var: 'groupBoxPlace', x: 92, y: 58, width: 240, height: 50 }),
  title({ text: '等級', fontSize: 24, x: 356, y: 58, height: 50 }),
  node('Box', { var: 'levelBoxPlace', x: 418, y: 58, width: 226, height: 50 }),
  emptyNote({ text: '暫無隊伍，不如自己召集', centerX: 0, y: 380 }),
  list({ var: 'teamList', x: 24, y: 124, width: 624, top: 124, bottom: 206, repeatX: 1, spaceY: 10 }),
  node('Box', { var: 'noteBox', x: 24, width: 624, height: 36, bottom: 164 }),
  node('Box', { var: 'cdBox', x: 24, width: 624, height: 40, bottom: 122 }),
  button({ var: 'createBtn', kind: 'secondary', label: '創建隊伍', x: 92, bottom: 34 }),
  button({ var: 'quickJoinBtn', label: '快速加入', x: 360, bottom: 34 }),
]);
