import { button, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '啟靈技能', mark: '靈', width: 600, height: 440 }, [
  node('Box', { var: 'skillBox', x: 52, y: 70 }),
  node('Box', { var: 'nameBox', x: 180, y: 78, width: 370, height: 46 }),
  node('Box', { var: 'noteBox', x: 180, y: 130, width: 370, height: 32 }),
  well({ x: 44, y: 196, width: 512, height: 100 }),
  node('Box', { var: 'descBox', x: 64, y: 204, width: 472, height: 84 }),
  button({ var: 'selectBtn', label: '選擇', centerX: 0, y: 322 }),
]);
