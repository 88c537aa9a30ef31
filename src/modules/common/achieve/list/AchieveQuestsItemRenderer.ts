import { type Claim, ClaimRow, type ClaimState, TooltipProxy } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { motion, paper } from '@/component/layout/tokens';
import { Dispatcher, Ease, Rect, Sprite, Tween } from '@/engine';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import type { AchieveMerge } from '@/model/meta/achieve/AchieveMerge';
import { GameData } from '@/model/meta/GameData';
import { goalLock } from '@/model/meta/quests/wayLock';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { goalText, hasWay, progressOf } from '../goals';
import { AchieveRecordTextTooltip } from './AchieveRecordTextTooltip';

const TEXT_WIDTH = 290;
const MARK = 36;
const LEAVE_BY = 120;
export const LEAVE_MS = motion.unroll;

function lockOf(achieve: Achieve): string {
  const { needType, needParams } = achieve.getTemplate();
  return goalLock(needType, Number(needParams[0]));
}

function stateOf({ received, reached, canHelp, achieve }: AchieveMerge): ClaimState {
  if (received) return 'received';
  if (reached) return 'due';
  return canHelp || (hasWay(achieve) && !lockOf(achieve)) ? 'go' : 'unreached';
}

/** An achievement at the level that it has come to. Raises "E_RECEIVE", "E_PATH" and "E_HELP" with that level. */
export class AchieveQuestsItemRenderer extends ClaimRow<AchieveMerge> {
  readonly recordSp = new Sprite();
  private readonly record = new TooltipProxy(this.recordSp, null, AchieveRecordTextTooltip);
  /** It goes on showing the level whose award was taken. */
  private isLeaving = false;

  constructor() {
    super({ cellSize: 70, text: 'beside', textWidth: TEXT_WIDTH });
    const { recordSp } = this;
    recordSp.name = 'recordSp';
    recordSp.size(MARK, MARK).pos(this.textBox.x + TEXT_WIDTH - MARK, 12);
    recordSp.hitArea = new Rect(-12, -12, MARK + 24, MARK + 24);
    TextureUtil.drawSkin(recordSp.graphics, 'sealMark', 0, 0, MARK, MARK);
    const style = { font: 'title', size: 20, color: paper[50], align: 'center', valign: 'middle' } as const;
    recordSp.graphics.fillText('首', MARK / 2, MARK / 2, style);
    this.body.addChild(recordSp);
  }

  /** Slides off, and takes no taps until it is given a record again. */
  moveView(): void {
    this.isLeaving = true;
    this.mouseEnabled = false;
    Tween.to(this.body, { left: LEAVE_BY, right: -LEAVE_BY, alpha: 0 }, SpeedUtil.transformTime(LEAVE_MS), Ease.sineIn);
  }

  /** Stands in its place again. */
  comeBack(): void {
    if (!this.isLeaving) return;
    this.isLeaving = false;
    this.mouseEnabled = true;
    Tween.clearAll(this.body);
    Object.assign(this.body, { left: 0, right: 0, alpha: 1 });
  }

  override redraw(): void {
    if (!this.isLeaving) super.redraw();
  }

  protected override reset(): void {
    super.reset();
    this.comeBack();
  }

  protected describe(merge: AchieveMerge): Claim {
    const { achieve, achieves, canHelp } = merge;
    const { name, items } = achieve.getTemplate();
    const level = achieves.length > 1 ? ` <#c>${achieves.indexOf(achieve) + 1}/${achieves.length}階<#n>` : '';
    const hasAsked = canHelp && GameData.achieveData.achieveHelpLastTemplateId === achieve.templateId;
    return {
      state: stateOf(merge),
      awards: items,
      text: name + level,
      note: goalText(achieve) + (hasAsked ? '　<#g>已發出求助<#n>' : ''),
      label: canHelp ? '求助' : lockOf(achieve) || undefined,
      progress: achieve.isSecret() ? undefined : progressOf(achieve),
    };
  }

  protected override draw(claim: Claim): void {
    super.draw(claim);
    if (claim.state === 'unreached' && !claim.label) this.button.visible = false;
    const marks = GameData.achieveData.achieveRecordMap[this.dataSource?.achieve.templateId ?? 0] ?? [];
    this.recordSp.visible = marks.length > 0;
    this.record.toolTipData = AchieveRecordTextTooltip.textOf(marks);
  }

  protected override alsoFollows() {
    return [GameData.achieveData];
  }

  protected override payloadOf({ achieve }: AchieveMerge): Achieve {
    return achieve;
  }

  protected override raise(action: 'claim' | 'go'): void {
    const merge = this.dataSource;
    if (action === 'go' && merge?.canHelp) Dispatcher.dispatch(this, 'E_HELP', merge.achieve);
    else super.raise(action);
  }
}
