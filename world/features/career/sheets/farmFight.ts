import { type RowOf, sheet } from '../../../game/sheet';
import { DOG } from '../art/farmFigures';

/** Who guards a farm, from that level of its farmer on. */
export default sheet<RowOf<'farmFight'>>(
  [
    { id: 1, level: 1, assetsId: DOG.yellow, bubbles: ['汪！', '汪？……汪。', '（嗅了嗅你的鞋）', '（打了個哈欠）'] },
    { id: 2, level: 5, assetsId: DOG.black, bubbles: ['嗚……汪！', '（盯著籬笆外頭）', '（把骨頭埋得更深）', '汪汪！'] },
  ],
  { assetsId: 'assets' },
);
