import { button, emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '隊伍列表', mark: '隊', height: 1120 }, [
  node('Box', { var: 'ownBox', x: 24, y: 56, width: 624, height: 162 }),
  node('Box', { var: 'listBox', x: 24, width: 624, top: 56, bottom: 138 }, [
    list({ var: 'teamList', left: 0, right: 0, top: 0, bottom: 0, repeatX: 1, spaceY: 10 }),
    emptyNote({ text: '還沒有隊伍，不如自己創建', centerX: 0, centerY: -20 }),
  ]),
  button({ var: 'createBtn', label: '創建隊伍', x: 370, bottom: 38 }),
  button({ var: 'searchBtn', kind: 'secondary', label: '編號加入', x: 82, bottom: 38 }),
]);
