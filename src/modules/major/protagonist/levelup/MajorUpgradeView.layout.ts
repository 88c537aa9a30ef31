import { heading, list, node, onPaper, seal, skin, title } from '@/component/layout';

const level = { y: 70, height: 90, width: 220, align: 'center' } as const;

export default node('View', { width: 672, height: 730 }, [
  title({ var: 'oldLabel', ...level, x: 76, fontSize: 56, color: onPaper.soft }),
  skin('riseArrow', { x: 306, y: 94, width: 60, height: 44 }),
  title({ var: 'newLabel', ...level, x: 376, fontSize: 76, color: seal[500] }),
  node('Box', { var: 'previewView', x: 0, y: 506, width: 672, height: 180 }, [
    heading({ text: '新功能預告', left: 0, right: 0, y: 0 }),
    list({ var: 'previewList', centerX: 0, y: 50, width: 600, height: 124, repeatY: 1, scroll: 'x' }),
  ]),
]);
