import { button, node, panel } from '@/component/layout';

export default node('View', { width: 680, height: 440 }, [
  panel({ var: 'bg', x: 0, y: 0, width: 680, height: 440 }),
  node('Box', { var: 'stageBox', centerX: 0, y: 28, width: 480, height: 232 }),
  node('Box', { var: 'textBox', centerX: 0, y: 270, width: 480, height: 40 }),
  button({ var: 'stopBtn', label: '中斷播放', kind: 'secondary', centerX: 0, bottom: 36 }),
]);
