import { button, node, panel, roundButton, scrollPanel, smallButton, type Tree, veil } from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

const REMINDER = 56;

/** A page on which something is cooked: the stove stands over the reminder, the children lie on the panel below it. */
export const kitchenPage = <const Children extends readonly Tree[]>(name: string, height: number, children: Children) =>
  node('View', { width: 720 }, [
    node('Image', { skin: 'ui/bg/festival/kitchen.jpg', left: 0, bottom: 0 }),
    node('Sprite', { var: 'stoveView', x: 360 }),
    eventBoard(name),
    node('Box', { var: 'counterBox', x: 16, y: 146, width: 226, height: 44 }),
    roundButton({ var: 'bagBtn', skin: 'ui/festival/entry_box.png', label: '食盒', right: 16, top: 140 }),
    node('Box', { var: 'reminder', centerX: 0, bottom: TABS + height + 22, width: 672, height: REMINDER }, [
      veil({ left: 0, right: 0, top: 0, bottom: 0 }),
      node('Box', { var: 'reminderBox', x: 20, y: 0, width: 508, height: REMINDER }),
      smallButton({ var: 'sendBtn', label: '前往', kind: 'secondary', right: 16, y: 6, height: 44 }),
    ]),
    node('Box', { x: 14, bottom: TABS + 12, width: 692, height }, [
      panel({ x: 0, y: 0, width: 692, height }),
      button({ var: 'startBtn', label: '開始烹飪', pays: true, centerX: 0, bottom: 20 }),
      ...children,
    ]),
  ]);

/** Recipes at the left, and what goes into them at the right. */
export const materialsPopup = (height: number) =>
  [
    scrollPanel({ var: 'tabBox', x: 22, y: 56, width: 196, height: height - 220 }),
    scrollPanel({ var: 'infoPanel', x: 236, y: 56, width: 412, height: height - 220 }),
    node('Box', { var: 'hintBox', centerX: 0, y: height - 158, width: 560, height: 32 }),
    button({ var: 'confirmBtn', label: '確定', centerX: 0, y: height - 118 }),
  ] as const;
