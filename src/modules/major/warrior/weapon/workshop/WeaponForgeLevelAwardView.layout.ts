import { list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '神匠等級', mark: '匠', height: 900 }, [
  well({ x: 20, y: 52, width: 632, height: 820 }),
  list({ var: 'levelList', x: 32, y: 64, width: 608, height: 796, spaceY: 8 }),
]);
