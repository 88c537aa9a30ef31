import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from './Flagable';

/** A figure as it stands or walks in a scene. */
export class RoleData extends Flagable {
  id = 0;
  x = 0;
  y = 0;
  /** 1 to 8. */
  dir = 1;
  action = 'stand';
  nextAction = '';
  frame = 0;
  scale = 1;

  bodyAssets = 0;
  weaponAssets = 0;

  name = '';
  colorName = '';
  sizeName = 0;
  /** The titles worn, by kind; or one picture. */
  title: Record<number, number> | string = {};
  titleColor = 0;
  showNameBg = false;
  showFightType = 0;
  bubbleData: any = null;

  path: { x: number; y: number }[] | null = null;

  /** Sizes the figure: some are drawn larger than they are to stand. */
  checkAssetsTemplateScale(scale = 1): void {
    this.scale = scale * (GameConfig.getAssetsTemplate(this.bodyAssets)?.scale ?? 1);
  }
}
