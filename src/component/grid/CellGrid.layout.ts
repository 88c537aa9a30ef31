import { list, node, onPaper, title, well } from '@/component/layout';

export default node('View', { width: 624, height: 668 }, [
  node('Box', { var: 'gridBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    list({ var: 'list', left: 0, right: 0, top: 3, bottom: 3 }),
    node('Box', { var: 'nothingView', width: 360, height: 250, centerX: 0, centerY: 0, visible: false }, [
      node('Image', { skin: 'ui/customother/empty_bg_nodesc.png', width: 360, height: 200 }),
      title({ var: 'nothingLabel', color: onPaper.soft, centerX: 0, y: 206, height: 40 }),
    ]),
  ]),
]);
