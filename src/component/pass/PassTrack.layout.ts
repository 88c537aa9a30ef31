import { gold, list, node, rowHead, skin, smallButton, title } from '@/component/layout';

const heading = { y: 0, height: 68, align: 'center', fontSize: 26, color: gold[100] } as const;

export default node('View', {}, [
  node('Box', { left: 2, right: 2, y: 0, height: 68 }, [
    rowHead({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'levelLabel', text: '等級', ...heading }),
    title({ var: 'freeLabel', ...heading }),
    skin('lock', { var: 'highLock', y: 16 }),
    title({ var: 'paidLabel', ...heading, align: 'left' }),
    node('Box', { var: 'buyBox', right: 12, y: 8, width: 150, height: 52 }, [
      smallButton({ var: 'buyHighBtn', x: 0, y: 0, width: 150, height: 48 }),
    ]),
  ]),
  list({ var: 'awardList', left: 0, right: 0, top: 74, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
]);
