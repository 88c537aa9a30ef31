import { list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '編組列表', mark: '陣', height: 1010 }, [
  well({ x: 24, y: 64, width: 624, height: 914 }),
  list({ var: 'groupList', x: 34, y: 74, width: 604, height: 894, spaceY: 8, margin: '2,2,2,2' }),
]);
