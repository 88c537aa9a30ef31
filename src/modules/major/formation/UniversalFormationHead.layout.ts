import { board, gold, list, node, smallButton, title, titleBar } from '@/component/layout';

export default node('View', { width: 720, height: 84 }, [
  titleBar({ title: '預設陣容', mark: '陣' }),
  title({ var: 'nameLabel', color: gold[300], right: 28, height: 82 }),
  node('Box', { var: 'topRightImg', x: 564, y: 96, width: 146, height: 448 }, [
    board({ x: 0, y: 0, width: 146, height: 448 }),
    list({ var: 'groupListView', x: 10, y: 12, width: 126, height: 360, spaceY: 6, margin: '2,2,2,2' }),
    smallButton({ var: 'formationAllBtn', kind: 'secondary', label: '全部', x: 15, y: 380 }),
  ]),
]);
