import { backButton, popupFrame, scrollPanel, well } from '@/component/layout';

export default popupFrame({ title: '適齡提示', width: 680, height: 1094 }, [
  well({ x: 26, y: 62, width: 628, height: 878 }),
  scrollPanel({ var: 'textPanel', x: 44, y: 78, width: 592, height: 846 }),
  backButton(),
]);
