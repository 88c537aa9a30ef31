import { WarriorView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import type { ShownWarrior } from '@/component/warrior/shownWarrior';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';

const BAR = { height: 12, above: 4, rim: 2, least: 8 };

/** A partner with the fragments that he has for his next star. At the top the bar is full. */
export class WarriorDebrisView extends WarriorView {
  protected override drawText(shown: ShownWarrior): void {
    super.drawText(shown);
    const warrior = this.dataSource;
    if (!(warrior instanceof Warrior)) return;
    const { graphics } = this.textView;
    const { held, needed } = fragmentsOf(warrior);
    const width = this.cellSize - 2 * BAR.above;
    const y = this.cellSize - BAR.height - 1;
    const fill = (width - 2 * BAR.rim) * (needed ? Math.min(1, held / needed) : 1);
    TextureUtil.drawSkin(graphics, 'barBgSmall', BAR.above, y, width, BAR.height);
    if (fill < BAR.least) return;
    TextureUtil.drawSkin(graphics, 'barFillSmall', BAR.above + BAR.rim, y + BAR.rim, fill, BAR.height - 2 * BAR.rim);
  }
}

/** For his next star; nothing is needed at the top. */
export const fragmentsOf = (warrior: Warrior) => ({
  held: GameData.itemData.getItemNum(warrior.getFormTemplate().fragment),
  needed: warrior.getForm().getNextTemplate() ? warrior.getNextStarNeedDebris() : 0,
});
