import { list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '替換皮膚', mark: '棧', height: 900 }, [
  well({ x: 20, y: 56, width: 632, height: 816 }),
  list({ var: 'listView', x: 30, y: 66, width: 612, height: 796, spaceY: 10 }),
]);
