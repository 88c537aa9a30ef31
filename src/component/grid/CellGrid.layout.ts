import { emptyNote, list, node, well } from '@/component/layout';

export default node('View', { width: 624, height: 668 }, [
  node('Box', { var: 'gridBox', left: 0, right: 0, top: 0, bottom: 0 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    list({ var: 'list', left: 0, right: 0, top: 3, bottom: 3 }),
    emptyNote({ text: '', centerX: 0, centerY: 0 }),
  ]),
]);
