import { button, input, label, node, onPaper, popupFrame, smallButton, title, well } from '@/component/layout';

export default popupFrame({ title: '創建仙盟', mark: '盟', height: 868 }, [
  node('Image', { skin: 'clan/banner.png', x: 28, y: 56, width: 616, height: 270 }),
  node('Image', { var: 'badgeImg', centerX: 0, y: 92, width: 156, height: 156 }),
  smallButton({ var: 'changeBadgeBtn', label: '更換徽章', kind: 'secondary', x: 256, y: 296, width: 160 }),
  title({ text: '仙盟名稱', x: 76, y: 374, height: 58 }),
  input({ var: 'inputText', prompt: '請輸入仙盟名稱', x: 200, y: 374, width: 396, height: 58 }),
  label({ text: '長度限制2-6個中文字符', fontSize: 20, color: onPaper.soft, x: 216, y: 438, height: 30 }),
  well({ x: 28, y: 488, width: 616, height: 184 }),
  node('Box', { var: 'foundersBox', x: 40, y: 502, width: 592, height: 36 }),
  node('Box', { var: 'awardBox', x: 40, y: 556, width: 592, height: 88 }),
  node('Box', { var: 'costBox', x: 0, y: 696, width: 672, height: 40 }),
  button({ var: 'createBtn', label: '創建', x: 226, y: 748 }),
]);
