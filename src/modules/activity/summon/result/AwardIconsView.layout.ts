import { button, node } from '@/component/layout';

export default node('View', { width: 600, height: 500 }, [
  node('Sprite', { var: 'iconBox', x: 300, y: 200 }),
  node('Box', { var: 'buttonBgView', x: 0, y: 346, width: 600, height: 120, visible: false }, [
    button({ var: 'confirmBtn', label: '確定', kind: 'secondary', x: 60, y: 40 }),
    node('Box', { var: 'costBox', x: 320, y: 0, width: 220, height: 36 }),
    button({ var: 'lotteryBtn', pays: true, x: 320, y: 40 }),
  ]),
]);
