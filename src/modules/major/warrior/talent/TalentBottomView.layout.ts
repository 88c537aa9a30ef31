import { button, node, onPaper, title } from '@/component/layout';

const BUTTON_Y = 238;

export default node('View', { width: 692, height: 340 }, [
  node('Box', { var: 'starBox', x: 36, y: 42, width: 620, height: 56 }),
  node('Box', { var: 'barBg', x: 40, y: 106, width: 612, height: 26 }),
  node('Box', { var: 'titleBox', x: 32, y: 144, width: 628, height: 38 }),
  node('Box', { var: 'costBox', x: 32, y: 190, width: 628, height: 36 }),
  button({ var: 'autoBtn', kind: 'secondary', label: '自動提升', pays: true, x: 110, y: BUTTON_Y }),
  button({ var: 'stopBtn', kind: 'secondary', label: '停止', x: 110, y: BUTTON_Y }),
  button({ var: 'upstarBtn', label: '提升', pays: 'each', x: 362, y: BUTTON_Y }),
  button({ var: 'activeBtn', label: '啟動天賦', pays: true, centerX: 0, y: BUTTON_Y }),
  button({ var: 'upgradeBtn', label: '天賦升級', pays: 'each', centerX: 0, y: BUTTON_Y }),
  title({ var: 'noteLabel', color: onPaper.warn, fontSize: 28, centerX: 0, y: 214, height: 60 }),
]);
