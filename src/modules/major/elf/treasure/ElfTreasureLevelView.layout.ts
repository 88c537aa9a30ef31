import { button, heading, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '高級尋蹤解鎖', mark: '靈', height: 1000 }, [
  node('Image', { skin: 'ui/bg/elf_treasure_level_bg.png', x: 36, y: 58, width: 600, height: 230 }),
  heading({ text: '目標任務', x: 36, y: 304, width: 600 }),
  list({ var: 'questsList', x: 34, y: 348, width: 604, height: 464, spaceY: 8, margin: '2,2,2,2' }),
  node('Box', { var: 'progressBox', x: 36, y: 822, width: 600, height: 40 }),
  button({ var: 'upgradeBtn', label: '升級靈蹤', centerX: 0, bottom: 44 }),
  node('Sprite', { var: 'stampBox', x: 336, y: 896, scaleX: 1.4, scaleY: 1.4 }),
]);
