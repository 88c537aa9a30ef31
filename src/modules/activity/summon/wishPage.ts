import { button, label, node, onPaper, smallButton, type Tree, title } from '@/component/layout';
import { poolPage, SHEET } from './layoutParts';

const SLOT = 200;

/** The page of a pool that favours a wish. `limits`: who can be wished for. */
export const wishPage = <const More extends readonly Tree[] = readonly []>(name: string, limits: string, more?: More) =>
  poolPage(
    name,
    [
      node('Sprite', { var: 'heroBox' }),
      node('Button', {
        var: 'addBtn',
        skin: 'ui/warriorlottery/wish_item.png',
        x: 360 - SLOT / 2,
        y: 560 - SLOT / 2,
        width: SLOT,
        height: SLOT,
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
        label({ text: limits, color: onPaper.warn, centerX: 0, y: 90, height: 32 }),
        button({ var: 'switchBtn', label: '指定夥伴', centerX: 0, y: 142, width: 240 }),
      ]),
    ],
    more,
  );
