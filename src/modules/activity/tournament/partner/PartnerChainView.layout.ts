import { node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '裝備連鎖', mark: '靈', height: 960 }, [
  node('Box', { var: 'tabBox', x: 24, y: 56 }),
  node('Box', { var: 'pageBox', x: 24, y: 118, width: 624, height: 812 }),
]);
