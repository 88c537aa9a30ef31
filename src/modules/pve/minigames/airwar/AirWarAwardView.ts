import { EffectView } from '@/component';
import { AirwarAwardTemplate } from '@/conf/festival/airwar';
import { drawPicture, Sprite } from '@/engine';

const SIZE = 76;

/** Something useful that falls from an enemy. */
export class AirWarAwardView extends Sprite {
  readonly effectView = this.addChild(EffectView.create());

  /** `attGroup`: the weapon in hand. Another piece of that raises its level. */
  constructor(
    readonly awardTemplate: AirwarAwardTemplate,
    attGroup: number,
  ) {
    super();
    const { id, type, param } = awardTemplate;
    const isLevel = type === AirwarAwardTemplate.WEAPON && param === attGroup;
    const name = isLevel ? 'up_level' : id;
    this.size(SIZE, SIZE);
    this.effectView.setData('airwar_dropeff', true, true).pos(SIZE / 2, SIZE / 2);
    const picture = this.addChild(new Sprite());
    drawPicture(picture.graphics, `ui/smallgame/airwar/icon_airwar_award_${name}.png`, 0, 0, SIZE, SIZE);
  }
}
