import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { gold } from '../layout/tokens';

/** What a player wears, by the types of the titles: one of three parts, and one that stands for itself. */
export function titleText(title: Record<number, number>): string {
  const name = (type: number) => (title[type] && GameConfig.getWarriorTitleTemplate(title[type])?.name) || '';
  return [[1, 2, 3].map(name).join(''), name(4)].filter(Boolean).join('·');
}

/** A colour of titles is that of its item. For dark ground. */
export function titleColor(colorId: number): string {
  const color = GameConfig.getItemTemplate(colorId)?.color;
  return color ? ColorTemplate.getHexColor(color) : gold[100];
}
