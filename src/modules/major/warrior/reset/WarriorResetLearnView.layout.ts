import { button, label, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '夥伴重生', mark: '俠', height: 600 }, [
  node('Image', { skin: 'ui/bg/rebirth_lesson.png', x: 48, y: 68, width: 576, height: 220 }),
  title({ text: '得了更強的夥伴，先前的心血不會白費', fontSize: 28, centerX: 0, y: 310, height: 44 }),
  label({ text: '在夥伴的「裝備」頁點「重生」，', color: onPaper.soft, fontSize: 24, centerX: 0, y: 362, height: 36 }),
  label({
    text: '他會回到1級，並返還用過的經驗丹。',
    color: onPaper.soft,
    fontSize: 24,
    centerX: 0,
    y: 398,
    height: 36,
  }),
  button({ var: 'okBtn', label: '知道了', centerX: 0, bottom: 56 }),
]);
