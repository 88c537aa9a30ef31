/*
 * Draws the entry for the feature that the profile announces next, with a label for what still
 * keeps it closed. The view follows the profile data, and each update draws everything again from
 * the current foreshow id. Without a template for that id it is empty and lets taps through.
 */
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, drawPicture, Sprite, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { drawLabel } from './drawLabel';

const WIDTH = 116;
const HEIGHT = 126;
const GROUND = 104;
const ICON = 76;

/** The feature that opens next, and the first thing that it still takes. Raises "E_CLICK". */
export class FeatureForeshowEnterView extends Sprite {
  private data: ProfileSimpleData | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => Dispatcher.dispatch(this, 'E_CLICK'));
  }

  setData(data: ProfileSimpleData | null): void {
    this.data = data;
    follow(this, data, this.onUpdate);
    // onUpdate reads the data without a check, so it is called only when there is some; with null
    // the last picture stays.
    if (data) this.onUpdate();
  }

  private onUpdate(): void {
    const { graphics } = this;
    graphics.clear();
    const { currForeshow, featureForeshowList } = this.data!;
    const foreshow = GameConfig.getFeatureForeshowTemplate(currForeshow);
    // Nothing to show takes no tap either.
    this.mouseEnabled = !!foreshow;
    if (!foreshow) return;
    // WIDTH serves for the top as well, which centres the round ground in a square of 116 at the
    // top: it starts at 6, and the icon at 20. The remaining 10 of the height are for the label.
    drawPicture(graphics, skinUrl('featureRound'), (WIDTH - GROUND) / 2, (WIDTH - GROUND) / 2, GROUND, GROUND);
    const icon = AssetsUtil.getForeshowIconBg(foreshow.featureName);
    AssetsUtil.iconPool.putItem(icon, this);
    drawPicture(graphics, icon, (WIDTH - ICON) / 2, (WIDTH - ICON) / 2, ICON, ICON);
    const label = getOpenLabel(foreshow.featureId);
    if (label) drawLabel(graphics, label, WIDTH / 2, 98, 20);
    // The red dot stays until the list holds the current foreshow.
    if (!featureForeshowList.includes(currForeshow)) TextureUtil.drawTipAlert(graphics, 90, 20);
  }
}

/** The first condition that isn't met: the day before the level, the level before the quest. */
function getOpenLabel(featureId: number): string {
  const feature = GameConfig.getFeatureTemplate(featureId);
  // An unknown feature gets no label, though its icon is still drawn.
  if (!feature) return '';
  const { openDay, level, quests } = feature;
  const today = GameData.globalInfo.getOpenDay();
  // With openDay 5 on day 3 the label says 2 days. On day 5 itself the condition counts as met,
  // and the level comes next.
  if (openDay > today) return GameResource.fill('<#r>{0}天<#n>後開啟', openDay - today);
  if (level > GameData.profile.level) return GameResource.fill('<#r>{0}級<#n>開啟', level);
  if (quests > 0 && !GameData.questsData.finished[quests]) return '完成主線開啟';
  return '';
}
