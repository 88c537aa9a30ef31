import { button, node, posterFrame } from '@/component/layout';

export default posterFrame(
  { title: '每日獎勵', mark: '樹', poster: 'ui/bg/yama_poster_day.png', posterHeight: 300, height: 640 },
  [
    node('Box', { var: 'textBox', x: 36, y: 334, width: 600, height: 40 }),
    node('Box', { var: 'awardBox', x: 36, y: 396, width: 600, height: 100 }),
    button({ var: 'yesBtn', label: '領 取', centerX: 0, bottom: 34 }),
  ],
);
