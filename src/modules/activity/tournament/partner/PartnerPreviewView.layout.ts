import { button, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '夥伴預覽', mark: '俠', height: 1020 }, [
  node('Box', { var: 'sheetBox', x: 20, y: 50 }),
  well({ x: 32, y: 886, width: 608, height: 104 }),
  node('Box', { var: 'costBox', x: 56, y: 916, width: 330, height: 44 }),
  button({ var: 'pathBtn', label: '招募', pays: true, x: 408, y: 900 }),
]);
