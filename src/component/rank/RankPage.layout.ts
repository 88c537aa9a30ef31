import { emptyNote, list, node } from '@/component/layout';

export default node('View', {}, [
  node('Box', { var: 'listBox', left: 2, right: 2 }, [
    list({ var: 'rankList', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '', centerX: 0, centerY: 0 }),
  ]),
]);
