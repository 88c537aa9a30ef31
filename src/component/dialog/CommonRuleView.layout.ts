import { popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ title: '規則說明', mark: '規', height: 500 }, [
  scrollPanel({ var: 'textPanel', x: 56, y: 78, width: 560, height: 380 }),
]);
