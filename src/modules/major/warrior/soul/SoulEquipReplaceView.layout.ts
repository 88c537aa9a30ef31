/*
 * Lays out the popup for replacing: the hero's slots on the left, the worn piece on the right, and
 * the pieces on offer below.
 */
import { button, emptyNote, list, node, popupFrame, smallButton, title, well } from '@/component/layout';

/**
 * The list shares its place with the empty note and pathBtn, and the view shows either the one or
 * the others. The note has no text here, since the view supplies it.
 */
export default popupFrame({ title: '禦魂替換', mark: '魂', height: 1050 }, [
  node('Box', { var: 'wearBox', x: 36, y: 62 }),
  node('Box', { var: 'ownerBox', x: 376, y: 62, width: 264, height: 40 }),
  well({ x: 376, y: 110, width: 268, height: 272 }),
  node('Box', { var: 'nameBox', x: 388, y: 122, width: 244, height: 40 }),
  node('Box', { var: 'wornBox', x: 388, y: 166, width: 244, height: 140 }),
  smallButton({ var: 'unequipBtn', kind: 'secondary', label: '卸下', x: 452, y: 316 }),
  title({ text: '選擇禦魂', x: 40, y: 402, height: 50 }),
  smallButton({ var: 'toGetBtn', kind: 'secondary', label: '獲取', x: 356, y: 402 }),
  well({ x: 24, y: 466, width: 624, height: 552 }),
  list({ var: 'equipList', x: 36, y: 478, width: 600, height: 528, spaceY: 8 }),
  emptyNote({ text: '', centerX: 0, y: 560 }),
  button({ var: 'pathBtn', label: '前往獲取', centerX: 0, y: 840 }),
  node('Box', { var: 'comboBox', x: 484, y: 402 }),
]);
