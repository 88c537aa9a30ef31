import { button, node, popupFrame, well } from '@/component/layout';

const text = { x: 40, width: 592, height: 44 };
const awards = { x: 40, width: 592, height: 148 };
const ground = well({ left: 0, right: 0, top: 0, bottom: 0 });

export default popupFrame({ mark: '令', height: 650 }, [
  node('Box', { var: 'firstText', ...text, y: 64 }),
  node('Box', { var: 'firstBox', ...awards, y: 114 }, [
    ground,
    node('Box', { var: 'emptyBox', x: 0, y: 0, width: 592, height: 148 }),
  ]),
  node('Box', { var: 'secondText', ...text, y: 284 }),
  node('Box', { var: 'secondBox', ...awards, y: 334 }, [ground]),
  button({ var: 'buyBtn', centerX: 0, bottom: 52, width: 260 }),
]);
