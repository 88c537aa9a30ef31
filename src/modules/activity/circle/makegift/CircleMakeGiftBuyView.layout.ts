import { button, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '自選禮', mark: '時', height: 400 }, [
  node('Box', { var: 'awardBox', x: 36, y: 72, width: 600, height: 178 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
  ]),
  button({ var: 'buyBtn', label: '購買', width: 260, centerX: 0, bottom: 44 }),
]);
