import { button, checkBox, heading, node, posterFrame, veil } from '@/component/layout';

export default posterFrame(
  { title: '分享有禮', mark: '享', poster: 'ui/bg/poster/share.png', posterHeight: 520, height: 880 },
  [
    veil({ x: 126, y: 464, width: 420, height: 46 }),
    node('Box', { var: 'textBox', x: 126, y: 464, width: 420, height: 46 }),
    heading({ text: '首次分享可得', x: 0, width: 672, y: 552 }),
    node('Box', { var: 'awardBox', x: 36, y: 598, width: 600, height: 104 }),
    checkBox({ var: 'shareCb', label: '分享給好友', x: 262, y: 722, selected: true }),
    button({ var: 'buyBtn', label: '領取', width: 280, centerX: 0, bottom: 36 }),
  ],
);
