import { popupFrame, scrollPanel, well } from '@/component/layout';

export default popupFrame({ title: '仙盟日誌', mark: '誌', height: 820 }, [
  well({ x: 28, y: 62, width: 616, height: 722 }),
  scrollPanel({ var: 'panel', x: 52, y: 80, width: 568, height: 686 }),
]);
