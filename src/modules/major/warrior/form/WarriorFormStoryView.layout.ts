import { node, popupFrame, scrollPanel, title, well } from '@/component/layout';

export default popupFrame({ title: '生平', mark: '傳', height: 460 }, [
  node('Box', { var: 'cardBox', x: 40, y: 116 }),
  title({ var: 'nameLabel', fontSize: 32, x: 232, y: 66, height: 44 }),
  well({ x: 226, y: 116, width: 410, height: 296 }),
  scrollPanel({ var: 'storyPanel', x: 246, y: 132, width: 372, height: 264 }),
]);
