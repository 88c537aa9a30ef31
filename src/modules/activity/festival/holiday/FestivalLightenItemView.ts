/*
 * Draws one row of the holiday list: the icon of a feature, its name, the player's progress and
 * the awards. `describe` gathers these from the task and the game data, and `draw` paints them.
 * The progress text comes from `statusOf`, which treats a task without `awardList` as one that
 * brings nothing yet.
 */
import { AwardStrip, RecordRow, writeIn } from '@/component';
import { dressGround } from '@/component/control/dress';
import { drawFeatureIcon } from '@/component/feature/drawFeature';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { Image, Sprite } from '@/engine';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import type { Feature } from '@/model/meta/feature/Feature';
import type { LightenTask } from '@/model/meta/festival/LightenTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

interface Task {
  feature: Feature;
  name: string;
  status: string;
  awards: AwardItem[];
}
const HEIGHT = 142;
const CELL = 76;
/**
 * The disc of 112 around the middle 76 covers 20 to 132, so the text at LEFT, 148, begins 16
 * further on.
 */
const ICON = { middle: 76, ground: 112, size: 92 };
const LEFT = 148;

/** A tagged text of how far the player has come in it. */
function statusOf({ featureId, awardList }: LightenTask): string {
  const { commonData } = GameData.profile;
  const { elfTreasureData } = GameData;
  // For these two an award list means that some difficulty has been cleared, and its absence that
  // none has.
  if (featureId === FeatureId.MAZE || featureId === FeatureId.XUYU_MIRAGE) {
    return awardList ? '<#g>（當前已通關最高難度）<#n>' : '<#r>（暫無通關難度）<#n>';
  }
  if (featureId === FeatureId.HANG_UP) {
    // What is left is the full time less the time already summed up; it is shown only if there are
    // awards.
    const left = GameResource.getFormatTimeCN(commonData.hangUpFullTime - commonData.getHangUpSumTime());
    const rest = GameResource.fill('<#g>剩餘{0}<#n>', left);
    if (!awardList) return '<#r>（暫無可掛機難度）<#n>';
    return GameResource.fill('<#g>（當前可掛機最高難度，{0}）<#n>', rest);
  }
  // Features not named here get no progress text at all.
  if (featureId !== FeatureId.ELF_TREASURE) return '';
  if (!awardList) return '暫無獎勵';
  const rest = GameResource.fill('<#g>剩餘{0}次<#n>', elfTreasureData.getRestCount());
  const isAdvanced = GameData.profile.elfTreasureLevel === ElfTreasureData.ADVANCED;
  return GameResource.fill(isAdvanced ? '<#g>（禦靈尋蹤高級任務，{0}）<#n>' : '<#g>（禦靈尋蹤任務，{0}）<#n>', rest);
}

/** One of the tasks that the holiday finishes, and what it brings then. */
export class FestivalLightenItemView extends RecordRow<LightenTask, Task> {
  private readonly ground = new Image();
  private readonly iconBox = new Sprite();
  private readonly nameBox = new Sprite();
  private readonly statusBox = new Sprite();
  private readonly awardList = new AwardStrip(CELL);

  /**
   * The ground is added first and so lies behind the rest. The name takes 148 to 270 and the
   * status starts at 274, so a longer name would run into it.
   */
  constructor() {
    super();
    this.height = HEIGHT;
    this.nameBox.size(122, 36).pos(LEFT, 12);
    this.statusBox.size(360, 36).pos(LEFT + 126, 12);
    this.awardList.pos(LEFT, 54);
    this.addChildren(this.ground, this.iconBox, this.nameBox, this.statusBox, this.awardList);
    dressGround(this.ground, 'row');
  }

  /**
   * Each description takes the feature and the progress afresh, so a redraw shows the present
   * state and not that of the first one.
   */
  protected describe(task: LightenTask): Task {
    const feature = GameData.featureData.getFeature(task.featureId);
    return { feature, name: task.name, status: statusOf(task), awards: AwardItem.generate(task.awardList) };
  }

  /**
   * The hunts left appear in the status but are not part of the task, so the row has to follow
   * their counter as well.
   */
  protected override alsoFollows() {
    return [GameData.profile.getCd(CounterId.ELF_TREASURE_HUNTS)];
  }

  protected draw({ feature, name, status, awards }: Task): void {
    const { iconBox } = this;
    const { middle, ground, size } = ICON;
    // Drawing adds to what is there, so the last icon is wiped before the new one.
    iconBox.graphics.clear();
    TextureUtil.drawSkin(iconBox.graphics, 'featureRound', middle - ground / 2, (HEIGHT - ground) / 2, ground, ground);
    drawFeatureIcon(iconBox, feature, middle, HEIGHT / 2, size);
    writeIn(this.nameBox, name, { font: 'title', size: 27 });
    writeIn(this.statusBox, status, { color: onPaper.soft });
    // Set here and not in the constructor, since it depends on the width of the row: 640 leaves
    // 468 after LEFT and a margin of 24. The strip gets its width before its awards.
    this.awardList.width = this.width - LEFT - 24;
    this.awardList.setAwards(awards);
  }
}
