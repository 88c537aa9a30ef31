import { button, label, list, node, onPaper, popupFrame, row, scrollPanel, title, well } from '@/component/layout';

export default popupFrame({ title: '信件', mark: '信', height: 720 }, [
  node('Box', { var: 'sheet', x: 40, y: 58, width: 592, height: 380 }, [
    row({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Image', { skin: 'ui/bg/mail_letter_foot.png', x: 6, bottom: 6, width: 580, height: 130 }),
    title({ var: 'nameLabel', fontSize: 30, centerX: 0, y: 20, height: 40 }),
    label({ var: 'timeLabel', fontSize: 20, color: onPaper.soft, centerX: 0, y: 64, height: 28 }),
    scrollPanel({ var: 'textPanel', x: 32, y: 108, width: 528, height: 200 }, [
      label({ var: 'textLabel', fontSize: 24, leading: 10, wordWrap: true, width: 528, valign: 'top' }),
    ]),
  ]),
  node('Box', { var: 'attachView', x: 40, bottom: 132, width: 592, height: 128 }, [
    well({ x: 0, y: 0, width: 592, height: 128 }),
    list({ var: 'attachList', scroll: 'x', x: 20, y: 20, width: 552, height: 88, repeatY: 1, spaceX: 16 }),
  ]),
  button({ var: 'receiveBtn', label: '領取', centerX: 0, bottom: 34 }),
  button({ var: 'deleteBtn', kind: 'secondary', label: '刪除', centerX: 0, bottom: 34 }),
]);
