import { button, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '蠱母傳聞', mark: '蠱', width: 600, height: 640 }, [
  node('Image', { var: 'figureView', x: 168, y: 24, width: 264, height: 314 }),
  node('Box', { var: 'nameBox', x: 60, y: 334, width: 480, height: 46 }),
  well({ x: 60, y: 388, width: 480, height: 104 }),
  node('Box', { var: 'descBox', x: 84, y: 398, width: 432, height: 84 }),
  button({ var: 'shareBtn', kind: 'secondary', label: '分享', x: 66, y: 516 }),
  button({ var: 'yesBtn', label: '領取', x: 314, y: 516 }),
]);
