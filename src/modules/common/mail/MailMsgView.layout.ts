import { button, label, list, node, onPaper, popupFrame, scrollPanel, title, well } from '@/component/layout';

export default popupFrame({ title: '信件', mark: '信', height: 720 }, [
  title({ var: 'nameLabel', fontSize: 30, centerX: 0, y: 60, height: 40 }),
  label({ var: 'timeLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 106, height: 28 }),
  scrollPanel({ var: 'textPanel', x: 56, y: 150, width: 560, height: 260 }, [
    label({ var: 'textLabel', fontSize: 24, leading: 10, wordWrap: true, width: 560, valign: 'top' }),
  ]),
  node('Box', { var: 'attachView', x: 40, bottom: 136, width: 592, height: 128 }, [
    well({ x: 0, y: 0, width: 592, height: 128 }),
    list({ var: 'attachList', scroll: 'x', x: 20, y: 20, width: 552, height: 88, repeatY: 1, spaceX: 16 }),
  ]),
  button({ var: 'receiveBtn', label: '領取', centerX: 0, bottom: 34 }),
  button({ var: 'deleteBtn', kind: 'secondary', label: '刪除', centerX: 0, bottom: 34 }),
]);
