import { type RowOf, sheet } from '../../../game/sheet';

const page = (id: number, name: string, color: number): RowOf<'plantPhoto'> => ({
  id,
  name,
  color,
  itemTemplateId: 240200000 + id,
});

/** The album's pages, one a plant. */
export default sheet<RowOf<'plantPhoto'>>(
  [
    page(1, '霜菘', 1),
    page(2, '胭脂蘿蔔', 2),
    page(3, '晚香稻', 3),
    page(4, '燈籠瓜', 4),
    page(5, '聽雨茄', 5),
    page(6, '醉月桃', 6),
  ],
  { id: 'plant', itemTemplateId: 'item' },
);
