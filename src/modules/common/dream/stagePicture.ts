import type { DreamStageTemplate } from '@/conf/quests/quests';
import { Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

/** The picture of a stage around its parent's origin. It comes round: a mask would cut it anew with each frame. */
export function stagePicture({ bgImg }: DreamStageTemplate, radius: number): Image {
  const picture = new Image(AssetsUtil.getDreamStageBgUrl(bgImg || 'stage_bg_default'));
  return picture.size(2 * radius, 2 * radius).pos(-radius, -radius);
}
