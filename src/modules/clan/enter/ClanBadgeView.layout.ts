import { button, list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '仙盟徽章', mark: '盟', height: 688 }, [
  well({ x: 28, y: 62, width: 616, height: 478 }),
  list({
    var: 'badgeList',
    x: 32,
    y: 66,
    width: 608,
    height: 470,
    repeatX: 4,
    spaceX: 16,
    spaceY: 18,
    margin: '20,16,14,16',
  }),
  button({ var: 'usedBtn', label: '使用', x: 226, y: 570 }),
]);
