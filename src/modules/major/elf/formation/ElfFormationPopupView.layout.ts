import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '禦靈佈陣', mark: '靈', height: 844 }, [
  node('Image', { skin: 'ui/bg/elf_formation_popup_bg.png', x: 28, y: 56, width: 616, height: 600 }),
  node('Sprite', { var: 'fieldBox', x: 48, y: 72, scaleX: 0.8, scaleY: 0.8 }),
  label({ text: '拖動禦靈可交換出戰回合', color: onPaper.warn, centerX: 0, y: 666, height: 36 }),
  button({ var: 'pathBtn', kind: 'secondary', label: '獲取禦靈', x: 92, bottom: 44 }),
  button({ var: 'affirmBtn', label: '確定', x: 360, bottom: 44 }),
]);
