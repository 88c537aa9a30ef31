import { list, popupFrame, tabBar, well } from '@/component/layout';

export default popupFrame({ title: '等級禮包', mark: '貴', width: 580, height: 978 }, [
  tabBar({ x: 44, y: 60, width: 492 }),
  well({ x: 24, top: 122, width: 532, bottom: 26 }),
  list({
    var: 'giftList',
    x: 26,
    top: 124,
    width: 528,
    bottom: 28,
    repeatX: 2,
    spaceX: 32,
    spaceY: 18,
    margin: '18,36,18,36',
  }),
]);
