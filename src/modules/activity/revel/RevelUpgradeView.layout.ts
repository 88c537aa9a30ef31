import { popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ title: '提升', width: 680, height: 770 }, [
  scrollPanel({ var: 'panel', x: 40, y: 62, width: 600, height: 676 }),
]);
