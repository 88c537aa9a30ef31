import { emptyNote, label, list, node, smallButton, type Tree } from '@/component/layout';

/** Where the paper of the friends' screen begins, below the picture and the tabs. */
export const PAPER_TOP = 238;

/** A number behind its sign. A press on it tells its rule. */
export const count = <const Var extends string>(name: Var, icon: string, x: number, y: number) =>
  node('Box', { x, y, width: 130, height: 44 }, [
    node('Image', { skin: `ui/relation/${icon}.png`, x: 0, y: 2, width: 40, height: 40 }),
    label({ var: name, fontSize: 24, bold: true, color: '#3D6D59', padding: '0,0,0,44', width: 130, height: 44 }),
  ]);

/** A tab's page: it lies over the whole screen, so that its buttons can stand on the bar at the foot. */
export const page = <const Children extends readonly Tree[]>(empty: string, children: Children) =>
  node('View', { width: 720 }, [
    count('countLabel', 'icon_people', 26, PAPER_TOP + 14),
    smallButton({ var: 'deleteBtn', kind: 'secondary', label: '刪除好友', width: 140, right: 24, y: PAPER_TOP + 10 }),
    list({ var: 'relationList', x: 21, width: 678, top: PAPER_TOP + 70, bottom: 108, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: empty, centerX: 0, centerY: 60 }),
    ...children,
  ]);

/** The list of a popup, with its count above it. */
export const popupList = (empty: string, height: number) =>
  [
    count('countLabel', 'icon_people', 36, 52),
    list({ var: 'relationList', x: 30, y: 104, width: 580, height, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: empty, centerX: 0, y: 280 }),
  ] as const;
