import { button, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '指定夥伴', mark: '時', height: 880 }, [
  node('Box', { var: 'hintBox', x: 40, y: 64, width: 592, height: 44 }),
  node('Box', { x: 28, y: 122, width: 616, height: 636 }, [well({ left: 0, right: 0, top: 0, bottom: 0 })]),
  list({
    var: 'listView',
    x: 36,
    y: 130,
    width: 600,
    height: 620,
    repeatX: 3,
    spaceX: 18,
    spaceY: 16,
    margin: '10,8,10,8',
  }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 34 }),
]);
