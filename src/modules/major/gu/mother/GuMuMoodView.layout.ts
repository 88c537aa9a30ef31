import { button, node, popupFrame, scrollPanel, well } from '@/component/layout';

export default popupFrame({ title: '今日心情', mark: '蠱', width: 600, height: 700 }, [
  node('Image', { var: 'figureView', x: 178, y: 28, width: 244, height: 290 }),
  node('Box', { var: 'nameBox', x: 60, y: 312, width: 480, height: 46 }),
  well({ x: 70, y: 366, width: 460, height: 188 }),
  scrollPanel({ var: 'descPanel', x: 94, y: 380, width: 412, height: 164 }),
  button({ var: 'okBtn', label: '知道了', x: 190, y: 578 }),
]);
