import { button, itemCell, label, list, popupFrame, tab, title, well } from '@/component/layout';
import { onPaper, quality } from '@/component/layout/tokens';

export const bag = popupFrame({ title: '背囊', mark: '囊', height: 1100 }, [
  well({ var: 'itemWell', x: 24, y: 118, width: 624, height: 668 }),
  tab({ var: 'allTab', label: '全部', selected: true, x: 32, y: 56 }),
  tab({ label: '材料', x: 184, y: 56 }),
  tab({ label: '丹藥', x: 336, y: 56 }),
  tab({ label: '碎片', x: 488, y: 56 }),
  list({ var: 'itemList', x: 24, y: 122, width: 624, height: 660, margin: '14,0,14,18', spaceX: 12, spaceY: 12 }),
  itemCell({ var: 'chosen', x: 32, y: 810 }),
  title({ var: 'nameLabel', text: '醉仙釀', fontSize: 30, color: quality[4].text, x: 156, y: 812 }),
  label({ var: 'countLabel', text: '持有 12', fontSize: 21, color: onPaper.soft, right: 48, y: 818 }),
  label({
    var: 'descLabel',
    text: '客棧自釀的烈酒。贈予夥伴可增加好感，使用後恢復體力 30 點。',
    wordWrap: true,
    leading: 5,
    x: 156,
    y: 856,
    width: 440,
  }),
  button({ label: '出售', kind: 'secondary', x: 86, y: 972 }),
  button({ label: '使用', x: 366, y: 972 }),
]);
