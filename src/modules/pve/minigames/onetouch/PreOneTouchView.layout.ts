import { button } from '@/component/layout';
import { preLoginPage } from '../preLoginPage';

export default preLoginPage('一筆劃', 712, [
  button({ var: 'resetBtn', label: '重置', kind: 'secondary', right: 28, centerY: 4 }),
]);
