import { activityPage, board, gold, node, type Tree, title } from '@/component/layout';

/** What the lanterns of the hall's tabs cover. */
export const TABS = 138;

/** A page of the hall: an activity's, above the lanterns. */
export const festivalPage = <const Children extends readonly Tree[]>(height: number, children: Children) =>
  activityPage({ height, foot: TABS }, children);

/** Over a painting that fills the stage: the name of the event, and `timeBox` for the time that is left. */
export const eventBoard = (text = '', width = 300) =>
  node('Box', { centerX: 0, y: 16, width, height: 112 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'titleLabel', text, fontSize: 42, color: gold[100], centerX: 0, y: 10 }),
    node('Sprite', { var: 'timeBox', x: width / 2, y: 86 }),
  ]);
