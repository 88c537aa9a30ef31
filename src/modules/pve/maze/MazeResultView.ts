import { ItemView_88_80, ListEntrance, Rays, StagedResultView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import type { Box, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { MazeResultCmd } from '@/modules/pve/commands';
import { GameResource } from '@/utils/GameResource';
import type layout from './MazeResultView.layout';

const LIGHT = 420;
const TIP_COLOR = '#FFF5D4';

/** At most so many awards stand in a line. */
const COLUMNS = 5;

export interface MazeResultView extends Named<typeof layout> {}

/** The end of a run: how much of the maze was explored, and what that has brought. */
export class MazeResultView extends StagedResultView {
  private readonly awards = AwardItem.generate(GameData.mazeData.reliableList, true);

  constructor(readonly result: MazeResultCmd['context']) {
    super('探索結束');
  }

  override createChildren(): void {
    super.createChildren();
    const { awardList, awards, result } = this;
    const { level, totalLevel, levelFinish, killPointNum, pointNum, openBoxNum, boxNum } = result;
    const passed = levelFinish && level === totalLevel ? level : level - 1;
    this.lightBox.addChild(new Rays(LIGHT));
    this.gradeImg.skin = AssetsUtil.getMazeResultUrl(`score_${result.rank}`);
    tell(this.levelBox, '通過層數　<#o>{0}<#n>/{1}層', passed, totalLevel);
    tell(this.killBox, '擊敗妖物　<#o>{0}<#n>/{1}隻', killPointNum, pointNum);
    tell(this.boxBox, '開啟寶箱　<#o>{0}<#n>/{1}個', openBoxNum, boxNum);
    awardList.itemRender = ItemView_88_80;
    awardList.repeatX = Math.max(1, Math.min(COLUMNS, awards.length));
    awardList.width = awardList.repeatX * awardList.cellWidth - awardList.spaceX;
    awardList.vScrollBarSkin = '';
    awardList.visible = awards.length > 0;
    this.emptyLabel.visible = !awards.length;
  }

  protected play(): void {
    const { awardList, awards, result } = this;
    // Who wants to go on needn't wait for the seal.
    this.allowClose({ tap: false }).roll(result.score, (value) => {
      this.scoreLabel.text = GameResource.fill('探索進度{0}%', value);
    });
    this.meanwhile().slideIn(this.levelBox, this.killBox, this.boxBox);
    this.meanwhile().fadeIn(this.awardBox).meanwhile();
    this.call(() => {
      new ListEntrance(awardList, 'wave');
      awardList.array = awards;
    });
    this.allowClose().stamp(this.gradeImg).fadeIn(this.lightBox);
  }

  override destroy(destroyChildren?: boolean): void {
    if (!this.destroyed) for (const { id, num } of this.awards) TipsView.showItemTip(id, String(num), 0, 0, TIP_COLOR);
    super.destroy(destroyChildren);
  }
}

function tell(box: Box, pattern: string, ...values: number[]): void {
  writeIn(box.children[1] as Sprite, GameResource.fill(pattern, ...values), { on: 'dark', size: 26 });
}
