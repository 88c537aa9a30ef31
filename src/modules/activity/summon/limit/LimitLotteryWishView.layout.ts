import { button, label, list, onPaper, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '心願夥伴', mark: '召', height: 526 }, [
  label({ text: '選一位心願夥伴，召喚到保底時必會前來', centerX: 0, y: 56, height: 34 }),
  well({ x: 24, y: 104, width: 624, height: 256 }),
  label({ text: '長按可查看夥伴詳情', fontSize: 20, color: onPaper.soft, centerX: 0, y: 114, height: 30 }),
  list({ var: 'warriorList', centerX: 0, y: 150, width: 604, height: 196, repeatX: 4, spaceY: 6 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 34 }),
]);
