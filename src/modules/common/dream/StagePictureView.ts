import type { DreamStageTemplate } from '@/conf/quests/quests';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';

/** The picture of a stage, cut round. Its place is its middle. */
export class StagePictureView extends Sprite {
  constructor({ bgImg }: DreamStageTemplate, radius: number) {
    super();
    const picture = this.addChild(new Image(AssetsUtil.getDreamStageBgUrl(bgImg || 'stage_bg_default')));
    picture.size(2 * radius, 2 * radius).pos(-radius, -radius);
    const round = this.addChild(new Sprite());
    round.graphics.drawCircle(0, 0, radius, '#000000');
    this.mask = round;
  }
}
