import { button, node, onPaper, popupFrame, title, veil } from '@/component/layout';

export default popupFrame({ title: '江湖一刻', mark: '享', height: 860 }, [
  node('Image', { var: 'picture', x: 24, y: 56, width: 624, height: 580 }),
  title({ var: 'nameLabel', fontSize: 34, color: onPaper.text, centerX: 0, y: 652, height: 48 }),
  node('Box', { var: 'awardBg', centerX: 0, y: 570, width: 330, height: 48, mouseEnabled: false }, [
    veil({ x: 0, y: 0, width: 330, height: 48 }),
    node('Box', { var: 'awardText', x: 0, y: 0, width: 330, height: 48 }),
  ]),
  button({ var: 'shareBtn', label: '分享', width: 280, centerX: 0, bottom: 44 }),
]);
