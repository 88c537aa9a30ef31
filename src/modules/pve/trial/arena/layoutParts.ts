import { barButton, iconButton, node, rowHead, smallButton } from '@/component/layout';

/** On the sheet of a ladder: the player's rank, and the day's challenges. */
export const ladderRow = [
  rowHead({ x: 28, y: 20, width: 664, height: 64 }),
  node('Box', { var: 'rankBox', x: 46, y: 20, width: 236, height: 64 }),
  smallButton({ var: 'refreshBtn', label: '換一批', kind: 'secondary', width: 112, height: 46, y: 28 }),
  node('Sprite', { var: 'cdBox', y: 35 }),
  iconButton('plus', { var: 'addBtn', x: 636, y: 31, width: 42, height: 42 }),
] as const;

/** In the bar at its foot. */
export const ladderEntries = [
  barButton({ var: 'recordBtn', skin: 'ui/arena/entry_scroll.png', label: '戰報', right: 276 }),
  barButton({ var: 'shopBtn', skin: 'ui/arena/entry_stall.png', label: '商店', right: 148 }),
  barButton({ var: 'awardPreviewBtn', skin: 'ui/arena/entry_box.png', label: '獎勵預覽', right: 20 }),
] as const;
