import { node, row, smallButton, title } from '@/component/layout';

export default node('View', { width: 216, height: 346 }, [
  row({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Image', { skin: 'ui/bg/inn_nook_bg.png', x: 4, y: 4, width: 208, height: 236 }),
  // Its own point is where the guest stands.
  node('Box', { var: 'roleBox', x: 108, y: 220, width: 0, height: 0 }),
  title({ var: 'nameLabel', fontSize: 26, centerX: 0, y: 244, height: 38 }),
  node('Box', { var: 'lockBox', x: 8, y: 288, width: 200, height: 44 }),
  smallButton({ var: 'detailBtn', kind: 'secondary', label: '詳情', x: 38, y: 286, width: 140 }),
]);
