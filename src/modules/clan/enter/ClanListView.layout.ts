import {
  backButton,
  bottomBar,
  button,
  checkBox,
  emptyNote,
  fullFrame,
  gold,
  ink,
  list,
  node,
  onDark,
  panel,
  title,
  titleBar,
  veil,
} from '@/component/layout';
import { columnTitles } from '../columnTitles';

export default fullFrame({ backdrop: 'clan/bg/list.jpg', paperFrom: 420 }, [
  titleBar({ title: '仙盟', mark: '盟' }),
  title({ text: '結伴同行', fontSize: 60, color: gold[100], stroke: 6, strokeColor: ink[900], x: 34, y: 170 }),
  title({
    text: '一人走得快，眾人走得遠',
    fontSize: 24,
    color: ink[900],
    x: 38,
    y: 252,
  }),
  veil({ x: 20, y: 334, width: 282, height: 52 }),
  checkBox({ var: 'checkBox', label: '僅顯示人數未滿仙盟', labelColors: onDark.text, x: 38, y: 346 }),
  panel({ left: 14, right: 14, top: 400, bottom: 122 }),
  columnTitles(418, { 仙盟: 150, 戰力: 392, 申請: 562 }),
  node('Box', { left: 32, right: 32, top: 472, bottom: 138 }, [
    list({ var: 'listView', left: 0, right: 0, top: 0, bottom: 0, margin: '2,2,2,2', spaceY: 8 }),
    emptyNote({ text: '暫無可加入的仙盟', centerX: 0, centerY: -20 }),
  ]),
  bottomBar([backButton(), button({ var: 'createBtn', label: '創建仙盟', x: 250, bottom: 12 })]),
]);
