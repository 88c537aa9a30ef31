import { button, label, node, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '自選獎勵', mark: '賞', height: 640 }, [
  node('Sprite', { var: 'hintView', x: 336, y: 82 }),
  label({ var: 'pressLabel', text: '長按圖示可查看詳情', fontSize: 20, color: onPaper.soft, centerX: 0, height: 44 }),
  node('Box', { var: 'countBox', centerX: 0, bottom: 150, width: 360, height: 50 }),
  button({ var: 'affirmBtn', label: '確定', centerX: 0, bottom: 48 }),
]);
