import { button, label, node, onPaper, smallButton, title } from '@/component/layout';
import { poolPage, SHEET } from './layoutParts';

const SLOT = 200;

export default poolPage(
  '邂逅召喚',
  [
    node('Sprite', { var: 'heroBox' }),
    node('Button', {
      ...{ var: 'addBtn', skin: 'ui/warriorlottery/wish_item.png' },
      ...{ x: 360 - SLOT / 2, y: 560 - SLOT / 2, width: SLOT, height: SLOT },
    }),
    node('Sprite', { var: 'ringBox' }),
  ],
  [
    node('Box', { var: 'nextAwardBg', x: 0, y: 0, width: SHEET.width, height: 104 }, [
      node('Sprite', { var: 'itembg', x: 34, y: 20 }),
      node('Box', { var: 'nextAwardSp', x: 130, y: 20, width: 400, height: 46 }),
      node('Box', { var: 'itemSprite', x: 130, y: 66, width: 400, height: 30 }),
      smallButton({ var: 'changeBtn', label: '更換', kind: 'secondary', x: 544, y: 34 }),
      node('Box', { var: 'contentSp', x: 376, y: 226, width: 240, height: 28 }),
    ]),
    node('Box', { var: 'noWishBox', x: 0, y: 0, ...SHEET }, [
      title({ text: '選擇心願夥伴後才可召喚', fontSize: 34, centerX: 0, y: 34, height: 50 }),
      label({ text: '（只能選擇已擁有的絕品夥伴）', color: onPaper.warn, centerX: 0, y: 90, height: 32 }),
      button({ var: 'switchBtn', label: '指定夥伴', centerX: 0, y: 142, width: 240 }),
    ]),
  ],
);
