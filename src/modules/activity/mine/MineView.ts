import { PieRing, ProgressSequence, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, ink, onPaper } from '@/component/layout/tokens';
import type { IItemFlyPositionView } from '@/component/message/IItemFlyPositionView';
import { MineLevelTemplate } from '@/conf/activity/MineLevelTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Ease, Image, Point, Sprite, Tween } from '@/engine';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import type { ProfileCommonData } from '@/model/meta/profile/ProfileCommonData';
import { follow } from '@/model/meta/Updater';
import { GOLD_PICK, IRON_PICK } from '@/model/service/common/shop/GiftService';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { MineOutputTooltip } from './MineOutputTooltip';
import type layout from './MineView.layout';
import { PickButton } from './PickButton';

const STONE = 33200001;

/** How many stones fly, by the multiplier of the dig. */
const FLYING: Record<number, number> = { 1: 10, 2: 20, 4: 40, 8: 70, 16: 150 };
const ICON = 60;
const BURST = { width: 600, height: 700, burstMs: 400, step: 30 };
/** Above the panel, in the rock. */
const BURST_ABOVE = 250;

/** Where stones land on their counter. */
const LANDING = 32;
const GAIN = { rise: 50, riseMs: 400, stayMs: 1000, fadeMs: 400 };
/** A ring fills in this time. */
const RING_MS = 1000;
/** On the highest level the ring stands a hair short of full. */
const HAIR = 0.1;

const levelAt = (level: number) => GameConfig.getMineLevelTemplate(level);
const levelOf = (count: number) => MineLevelTemplate.getMineLevelTemplateByCount(count)?.level ?? 0;
/** Of one dig, without its multiplier. */
const outputOf = (level: number) => {
  const { floor = 0, ceil = 0 } = levelAt(level)?.stone ?? {};
  return (floor + ceil) / 2;
};

export interface MineView extends Named<typeof layout> {}

/** Stone is dug here with iron and gold picks. Each dig brings the miner on, and higher levels dig more. */
export class MineView extends AbstractFullPopup implements IItemFlyPositionView {
  readonly ironPick = new PickButton(IRON_PICK, 'ui/mine/hammer_stone.png', true);
  readonly goldPick = new PickButton(GOLD_PICK, 'ui/mine/hammer_gold.png');
  private readonly ring = new PieRing({ size: 212 });
  private readonly levelBox = new Sprite();
  private data: ProfileCommonData | null = null;
  private sequence: ProgressSequence | null = null;
  private currLevel = 0;
  private currExp = 0;
  private oldLevel = -1;
  /** Stones that are in the bag, and still on their way to the counter. */
  private flying = 0;

  override createChildren(): void {
    super.createChildren();
    const { ringBox, ring, levelBox, ironPickBtn, goldPickBtn, ironPick, goldPick } = this;
    ringBox.addChild(ring);
    ringBox
      .addChild(new Image('ui/mine/my_stone.png'))
      .size(ICON * 1.3, ICON * 1.3)
      .pos(67, 44);
    ringBox.addChild(levelBox).size(ringBox.width, 44).pos(0, 120);
    ironPickBtn.addChild(ironPick).name = 'ironPick';
    goldPickBtn.addChild(goldPick).name = 'goldPick';
    this.ironCollectBtn.icon = UIUtil.getSmallItemUrl(IRON_PICK);
    this.goldCollectBtn.icon = UIUtil.getSmallItemUrl(GOLD_PICK);
    new TooltipProxy(ringBox, GameData.profile.commonData, MineOutputTooltip);
    this.choosePick(ironPick);
  }

  choosePick(pick: PickButton): void {
    const { ironPick, goldPick, ironCollectBtn, goldCollectBtn } = this;
    ironPick.chosen = ironCollectBtn.visible = pick === ironPick;
    goldPick.chosen = goldCollectBtn.visible = pick === goldPick;
  }

  setData(data: ProfileCommonData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (!data) return;
    this.currLevel = levelOf(data.mineCount);
    this.currExp = data.mineCount;
    this.draw();
    this.drawStone(0);
  }

  draw(): void {
    const { data } = this;
    if (!data) return;
    const rate = Math.max(1, data.mineRate);
    const text = rate > 1 ? `下次採集<#o>${rate}倍<#n>產出` : '採集可能觸發多倍產出';
    writeIn(this.rateBox, text, { size: 24, color: onPaper.soft, align: 'right' });
    this.initSeq(data.mineCount);
  }

  getFlyEndPosition(_itemId: number): Point {
    return this.stoneBox.localToGlobal(new Point(LANDING, LANDING));
  }

  /** The stones of a dig burst out of the rock and fly into the counter. */
  onAnimation(num: number, lastRate: number): void {
    const count = FLYING[lastRate] ?? FLYING[1];
    const side = Math.ceil(Math.sqrt(count)) * ICON;
    const from = this.infoBox.localToGlobal(new Point(this.infoBox.width / 2, -BURST_ABOVE));
    const land = () => {
      this.flying -= num;
      if (!this.destroyed) this.drawStone(num);
    };
    const [width, height] = [Math.min(BURST.width, side), Math.min(BURST.height, side)];
    const burst = { ...BURST, count, size: ICON, width, height, target: this, endEffect: 'tavern_open_card' };
    this.flying += num;
    TipsView.showResFlyEffect(STONE, from, land, this, burst);
  }

  /** `num`: of the dig whose stones have just landed. */
  private drawStone(num: number): void {
    const landed = GameData.itemData.getItemNum(STONE) - this.flying;
    writeIn(this.numberBox, GameResource.getLongNumber(landed, 1_000_000), {
      on: 'dark',
      font: 'title',
      size: 34,
      color: gold[100],
      align: 'center',
    });
    if (num > 0) this.showGain(num);
  }

  private showGain(num: number): void {
    const label = this.stoneBox.addChild(new Sprite()).pos(this.stoneBox.width / 2, LANDING);
    const style = { font: 'title', size: 44, color: gold[100], stroke: ink[900] } as const;
    const { rise, riseMs, stayMs, fadeMs } = GAIN;
    label.graphics.fillText(`+${num}`, 0, 0, { ...style, align: 'center', valign: 'middle' });
    Tween.to(label, { y: LANDING - rise }, SpeedUtil.transformTime(riseMs), Ease.sineOut);
    const wait = SpeedUtil.transformTime(riseMs + stayMs);
    Tween.to(label, { alpha: 0 }, SpeedUtil.transformTime(fadeMs), Ease.linear, () => label.destroy(), wait);
  }

  /** The ring climbs through all levels that a dig has brought. */
  private initSeq(count: number): void {
    this.sequence?.clear();
    this.sequence = null;
    const level = levelOf(count);
    if (this.currExp === count && this.currLevel === level) {
      this.drawBar();
      return;
    }
    const sequence = new ProgressSequence();
    let begin = this.currExp;
    const add = (to: number, max: number, at: number) =>
      sequence.add(begin, to, max, at, SpeedUtil.transformTime(((to - begin) / max) * RING_MS));
    for (let at = this.currLevel; at < level; at++) {
      const full = levelAt(at + 1)!.count;
      add(full, full, at);
      begin = 0;
    }
    add(count, (levelAt(level + 1) ?? levelAt(level))!.count, level);
    this.sequence = sequence;
    sequence.start(this, this.onExpUpdate);
  }

  private onExpUpdate(_isFull: boolean, complete: boolean): void {
    const { level, value } = this.sequence!;
    this.currLevel = level;
    this.currExp = value;
    if (complete) this.sequence = null;
    this.drawBar();
  }

  private drawBar(): void {
    const { currLevel: level, currExp, ring, data, descBox } = this;
    const next = levelAt(level + 1);
    const top = levelAt(level)?.count || 1;
    ring.share = next ? currExp / next.count : (top - HAIR) / top;
    const rise = next ? Math.ceil(((outputOf(level + 1) - outputOf(level)) / outputOf(0)) * 100) : 0;
    const need = next ? next.count - (data?.mineCount ?? 0) : 0;
    const text = GameResource.fill('下級基礎產出<#g>+{0}%<#n><br>升級還需<#g>{1}<#n>鐵鎬', rise, Math.max(0, need));
    writeIn(descBox, next ? text : '已滿級', { size: 22, align: 'center' });
    if (level === this.oldLevel) return;
    this.oldLevel = level;
    writeIn(this.levelBox, `${level}級`, { on: 'dark', font: 'title', size: 34, color: gold[100], align: 'center' });
    const output = GameResource.fill('基礎產出加成<#c>{0}%<#n>', MineLevelTemplate.getRatio(level));
    writeIn(this.outputBox, output, { size: 24, color: onPaper.soft });
  }
}
