import { button, label, list, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '目標達成', mark: '靈', width: 600, height: 748 }, [
  node('Image', { skin: 'ui/bg/elf_treasure_level_bg.png', x: 36, y: 58, width: 528, height: 202 }),
  list({ var: 'questsList', x: 48, y: 280, width: 504, height: 256, spaceY: 8, margin: '2,2,2,2' }),
  label({ text: '可以升級為高級尋蹤了', fontSize: 24, color: onPaper.number, centerX: 0, y: 556, height: 40 }),
  button({ var: 'confirmBtn', label: '前往升級', centerX: 0, bottom: 48 }),
]);
