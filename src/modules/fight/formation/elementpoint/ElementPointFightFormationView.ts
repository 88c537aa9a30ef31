/*
 * Draws what the guard's skill does, and a picture of the character, on top of the usual
 * formation. Both come from the point that is looked up by the defender's player id; without such
 * a point the description is empty and nothing is drawn.
 */
import { GameConfig } from '@/conf/GameConfig';
import { drawLoaded, loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FightFormationView } from '../FightFormationView';

const WIDTH = 300;
const NAME_Y = 29;

/** The line-up at a point of the elements, with what its guard can do. */
export class ElementPointFightFormationView extends FightFormationView {
  override drawConditionDesc(): void {
    const point = this.elementPoint;
    if (!point) return;
    this.drawCondition(this.getConditionDesc(), AssetsUtil.getUIBgUrl('fight_desc_bg.png'), WIDTH, '50,0,30,0');
    const { graphics } = this.container;
    const url = AssetsUtil.getFightUrl(`element_character_${point.characterId}.png`);
    drawLoaded(graphics, [url], () => {
      // The size is known once the texture has loaded, so the placing waits for it. The picture's
      // middle lies 156 from the view's right edge: one 200 wide starts at 256 from it.
      const { sourceWidth, sourceHeight } = loader.findTexture(url)!;
      graphics.drawTexture(url, this.width - 6 - (WIDTH + sourceWidth) / 2, NAME_Y - sourceHeight / 2);
    });
  }

  override getConditionDesc(): string {
    return this.elementPoint?.getSkillTemplate()?.getDesc(1) ?? '';
  }

  private get elementPoint() {
    return GameConfig.getElementPointTemplate(this.record.defender.playerId);
  }
}
