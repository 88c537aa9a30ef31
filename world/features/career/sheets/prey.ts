import { type RowOf, sheet } from '../../../game/sheet';

export interface PreyRow extends RowOf<'prey'> {
  /** Its ages. */
  from: number;
  to: number;
  /** Hits that it takes. */
  hp: number;
  /** Hunting coins that it brings. */
  coins: number;
  /** As a thing to show. */
  itemTemplateId: number;
}

const [BEASTS, CRAWLERS, SHADES] = [1, 2, 3];

const prey = (
  id: number,
  name: string,
  [category, color]: [number, number],
  [scale, speed]: [number, number],
  [from, to]: [number, number],
  [hp, coins]: [number, number],
  desc: string,
): PreyRow => ({
  id,
  name,
  category,
  color,
  scale,
  speed,
  from,
  to,
  hp,
  coins,
  desc,
  itemTemplateId: 200200000 + id,
  baseScore: coins * 10,
  awardItem: { id: 10100001, num: 10 * color },
});

export default sheet<PreyRow>(
  [
    prey(1, '墨團子', [BEASTS, 1], [0.36, 0.22], [40, 900], [1, 2], '一滴墨滾過門檻，撿了一身灰。'),
    prey(2, '裂額猙', [BEASTS, 2], [0.44, 0.2], [300, 6000], [2, 4], '額上的裂縫會開合，聽說是在笑。'),
    prey(3, '伏嶺羆', [BEASTS, 4], [0.52, 0.16], [2000, 90000], [4, 9], '睡著的時候是一座山，醒來是一場雨。'),
    prey(4, '繞樑蛇', [CRAWLERS, 1], [0.38, 0.28], [60, 3000], [1, 3], '沒有聲音，只有瓦片記得牠。'),
    prey(5, '八足燈', [CRAWLERS, 3], [0.42, 0.3], [500, 20000], [2, 5], '提著別人的燈走路，燈裡還有人在唸書。'),
    prey(6, '吞井蚺', [CRAWLERS, 5], [0.5, 0.2], [8000, 1500000], [4, 12], '村裡的井少了一口，牠胖了一圈。'),
    prey(7, '借衣鬼', [SHADES, 2], [0.4, 0.32], [90, 9000], [1, 4], '晾在外頭的衣裳，夜裡會少一件。'),
    prey(8, '無面客', [SHADES, 4], [0.44, 0.34], [1200, 300000], [3, 8], '每次見面都問同一句：我像誰？'),
    prey(9, '千秋影', [SHADES, 6], [0.48, 0.4], [10000, 3000000], [4, 16], '沒有人投下這道影子。'),
  ],
  { category: 'preyCategory', itemTemplateId: 'item', awardItem: 'item' },
);
