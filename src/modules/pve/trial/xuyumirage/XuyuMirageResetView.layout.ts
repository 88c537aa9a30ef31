import { button, label, node, onPaper, posterFrame } from '@/component/layout';

const poster = 'ui/bg/mirage_rest.png';
const PATH = { kind: 'secondary', labelSize: 24, right: 0, width: 170, height: 58 } as const;

export default posterFrame({ title: '重置關卡', mark: '幻', poster, posterHeight: 220, height: 570 }, [
  node('Sprite', { var: 'txtView', x: 40, y: 250, width: 592, height: 60 }),
  node('Box', { var: 'surviveBox', x: 44, y: 326, width: 588, height: 58 }, [
    label({ text: '*己方仍有存活單位，還可繼續挑戰', fontSize: 22, color: onPaper.soft, height: 58 }),
    button({ var: 'pathFight', label: '繼續挑戰', ...PATH }),
  ]),
  node('Box', { var: 'doubleBox', x: 44, y: 326, width: 588, height: 58 }, [
    label({ text: '*尚未購買雙倍獎勵', fontSize: 22, color: onPaper.soft, height: 58 }),
    button({ var: 'pathBuy', label: '購買雙倍', ...PATH }),
  ]),
  button({ var: 'cancelBtn', label: '取消', kind: 'secondary', x: 96, bottom: 74 }),
  button({ var: 'yesBtn', label: '重置', pays: true, right: 96, bottom: 74 }),
  node('Sprite', { var: 'countView', x: 340, bottom: 32, width: 292, height: 30 }),
]);
