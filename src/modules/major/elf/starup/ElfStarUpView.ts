import { type Cost, CostRow, showRedDot, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { Elf } from '@/model/meta/elf/Elf';
import { GameData } from '@/model/meta/GameData';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import { Item } from '@/model/meta/item/Item';
import { ElfGrowthView } from '../ElfGrowthView';
import { ElfAwakenRing } from './ElfAwakenRing';
import { stageGains } from './ElfAwakenUpStepTooltip';
import { ElfStarFigure } from './ElfStarFigure';
import { ElfStarSide } from './ElfStarSide';
import type layout from './ElfStarUpView.layout';

const HELP = 3808;
/** The awakening counts its ranks from this star on. */
const RANK_FROM = 5;
/** Of the two figures from the middle. */
const APART = 176;
/** Of the figures, on the tallest stage. */
const GROWTH = 0.15;
const RISE = 18;

/** The clips over a spirit who has risen. */
const BURSTS = { star: 'skill_upgrade_step', breakThrough: 'pve_stone_prepare_finished' };

export interface ElfStarUpView extends Named<typeof layout> {}

/** The tab on which a spirit gains stars: the ordinary ones at once, the awakening ones stage by stage. */
export class ElfStarUpView extends ElfGrowthView {
  readonly ring = new ElfAwakenRing();
  private readonly figures = [new ElfStarFigure(), new ElfStarFigure(0.3)] as const;
  private readonly sides = [new ElfStarSide(false), new ElfStarSide(true)] as const;
  private readonly costRow = new CostRow({ width: 390, size: 84 });
  /** On the lowest stage. */
  private tableFoot = 0;

  constructor() {
    super(FeatureId.ELF_STAR_UP, Elf.FLAG_STAR);
  }

  override createChildren(): void {
    super.createChildren();
    const [, nextSide] = this.sides;
    this.tableView.addChildren(this.ring, ...this.figures);
    this.tableView.mouseThrough = true;
    this.tableFoot = this.tableView.bottom;
    this.figures[1].x = APART;
    this.sidesBox.addChildren(...this.sides);
    nextSide.x = this.sidesBox.width - nextSide.width;
    this.costBox.addChild(this.costRow);
    new TooltipProxy(this.ruleBtn, GameConfig.getRuleTemplate(HELP)?.content);
    showRedDot(this.openAwakenBtn, true);
    for (const key of Object.values(BURSTS)) AssetsUtil.preLoadEffect(key);
  }

  override layout(): void {
    super.layout();
    const { heightShare } = ClientConfig;
    this.tableView.scale(1 + GROWTH * heightShare).bottom = this.tableFoot + RISE * heightShare;
  }

  playStarUp(): void {
    const [{ x }] = this.figures;
    TipsView.showEffect(BURSTS.star, this.tableView, x, -100, { scale: 1.4 });
    TipsView.showTextTweenEffect('star_succ', { parent: this.tableView, x: 0, y: -60 });
  }

  /** The nodes fly into the spirit, which flares up. */
  playBreakThrough(done: () => void): void {
    this.ring.breakThrough(() =>
      TipsView.showEffect(BURSTS.breakThrough, this.tableView, 0, -110, { scale: 1.6, end: done }),
    );
  }

  protected draw(elf: Item): void {
    const [current, next] = [elf.getElfStarTemplate(), elf.getNextElfStarTemplate()];
    const hasRing = !!(next ?? current)?.awaken && elf.getElf().openAwaken;
    const hasTwo = !!next && !hasRing;
    const { figures, sides } = this;
    figures[0].setData(elf, elf.getElfStar());
    figures[1].setData(elf, elf.getElfStar() + 1);
    figures[0].x = hasTwo ? -APART : 0;
    figures[1].visible = this.toView.visible = hasTwo;
    sides[0].setData(elf, current);
    sides[1].setData(elf, next);
    sides[0].x = next ? 0 : (this.sidesBox.width - sides[0].width) / 2;
    this.riseView.visible = !!next;
    this.drawAwakening(elf, hasRing);
    this.drawConsume(elf);
  }

  protected upRedTip(): void {
    showRedDot(this.upgradeBtn, !!this.selectElf?.hasFlag(this.flag));
  }

  private drawAwakening(elf: Item, hasRing: boolean): void {
    const stage = hasRing ? elf.getNextElfAwakenTemplate() : null;
    this.ring.visible = this.awakenLabel.visible = hasRing;
    this.gainView.visible = !!stage;
    if (!hasRing) return;
    this.ring.setData(elf);
    this.awakenLabel.text = `覺醒${elf.getElfStar() - RANK_FROM}階`;
    if (stage) writeIn(this.gainBox, ['下一節點', ...stageGains(stage)].join('　'), { on: 'dark', align: 'center' });
  }

  private drawConsume(elf: Item): void {
    const step = elf.getElfStarStep();
    const canOpen = elf.checkOpenAwaken();
    this.costBox.visible = this.upgradeBtn.visible = !!step;
    this.openAwakenBtn.visible = canOpen;
    this.maxLabel.visible = !step && !canOpen;
    this.maxLabel.text = elf.getElfStarTemplate()?.awaken ? '禦靈已滿階' : '禦靈已滿星';
    if (!step) return;
    const spares = Item.createBy(elf.templateId, GameData.elfData.getBagElfListByRace(elf).length);
    const costs: Cost[] = step.needNum ? [new ForgeMaterial(spares, step.needNum), ...step.consume] : step.consume;
    this.costRow.setData(costs);
    const lastStep = elf.getNextElfStarTemplate()?.awaken ? '突 破' : '升 星';
    this.upgradeBtn.label = elf.getNextElfAwakenTemplate() ? '激 活' : lastStep;
  }
}
