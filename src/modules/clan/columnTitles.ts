import { gold, node, rowHead, title } from '@/component/layout';

/** For layouts: the lacquer strip over a list as wide as a page, with each title and its middle. */
export const columnTitles = (y: number, titles: Record<string, number>) =>
  node('Box', { x: 34, y, width: 652, height: 46 }, [
    rowHead({ x: 0, y: 0, width: 652, height: 46 }),
    ...Object.entries(titles).map(([text, x]) =>
      title({ text, fontSize: 24, color: gold[100], x: x - 60, width: 120, height: 46, align: 'center' }),
    ),
  ]);
