import { describeWarrior, ItemView_104_96, Showcase, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { ItemTemplate } from '@/conf/item/ItemTemplate';
import { drawPicture, Ease, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type { MazeData } from '@/model/meta/maze/MazeData';
import { MazeWarrior } from '@/model/meta/maze/MazeWarrior';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './MazeCureView.layout';
import { MazeCureViewItem } from './MazeCureViewItem';
import { MazeCureWarriorView } from './MazeCureWarriorView';

const CURE = 801;
const RUN_MS = 240;
/** Heroes that one page of the list shows. */
const PAGE = 5;
const BAR = { width: 520, height: 30, rim: 4 };
const OFF = 0.3;

export interface MazeCureView extends Named<typeof layout> {}

/** The heroes' wounds, and what heals them. "CURE" with how many of the drug the hero is to get. */
export class MazeCureView extends AbstractPopup {
  warrior: MazeWarrior | null = null;
  private readonly warriorView = new Showcase<Warrior>({ describe: describeWarrior });
  private readonly itemView = new ItemView_104_96();
  private mazeData: MazeData | null = null;
  /** The shares of the bar that are drawn: what he has, and what he would have. */
  private readonly shown = { hp: 0, pre: 0 };

  /** Opened for a hero or for a drug, or for whoever needs help most. */
  constructor(private readonly target: Item | MazeWarrior | null) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { warriorListView, itemListView } = this;
    this.roleBg.addChild(this.warriorView);
    this.addChild(this.titleBoard);
    this.innerView.addChild(this.itemView).showToolTip = false;
    warriorListView.itemRender = MazeCureWarriorView;
    itemListView.itemRender = MazeCureViewItem;
    warriorListView.selectEnable = itemListView.selectEnable = true;
    warriorListView.on('change', this, () => this.selectWarrior(warriorListView.selectedItem));
    itemListView.on('change', this, this.onUpdate);
    warriorListView.hScrollBar?.on('change', this, this.onWarriorScroll);
    this.leftBtn.clickHandler = () => this.turnPage(-PAGE);
    this.rightBtn.clickHandler = () => this.turnPage(PAGE);
    this.itemView.pays = 'each';
    this.itemView.on('click', this, () => this.event('CURE', 1));
    this.batchBtn.clickHandler = () => this.event('CURE', this.countToHeal);
  }

  setData(mazeData: MazeData | null): void {
    this.mazeData?.offAllCaller(this);
    this.mazeData = mazeData;
    if (!mazeData) return;
    const { target, itemListView, warriorListView } = this;
    const drugs = ItemTemplate.getTemplateListByCategory(CURE).map(({ id }) => GameData.itemData.getDefaultItem(id));
    for (const drug of drugs) drug.onUpdate(this, this.onUpdate);
    itemListView.array = drugs;
    const chosen =
      target instanceof MazeWarrior ? -1 : drugs.findIndex(({ templateId }) => templateId === target?.templateId);
    itemListView.selectedIndex = Math.max(0, chosen < 0 ? drugs.findIndex(({ num }) => num > 0) : chosen);
    const warriors = mazeData.getSortedWarriorList();
    warriorListView.array = warriors;
    const hurt = target instanceof MazeWarrior ? target : mazeData.getCureWarrior();
    const place = Math.max(0, hurt ? warriors.indexOf(hurt) : 0);
    warriorListView.selectedIndex = place;
    warriorListView.scrollTo(Math.max(0, place - PAGE + 1));
    mazeData.onUpdate(this, this.onUpdate);
    this.onWarriorScroll();
  }

  /** The drug that is chosen. */
  get cureItem(): Item | null {
    return this.itemListView.selectedItem ?? null;
  }

  private selectWarrior(warrior: MazeWarrior | undefined): void {
    if (!warrior) return;
    this.warrior = warrior;
    const hero = GameData.warriorData.getWarrior(warrior.templateId);
    if (hero) this.warriorView.setData([hero]);
    Object.assign(this.shown, { hp: warrior.hpPercent, pre: warrior.hpPercent });
    this.onUpdate();
  }

  private onUpdate(): void {
    const { cureItem, warrior, desc } = this;
    if (!cureItem || !warrior) return;
    this.itemView.dataSource = cureItem;
    this.itemView.gray = !cureItem.num;
    writeIn(desc, GameData.itemData.getDesc(cureItem.getTemplate()), { size: 22, wraps: true });
    this.drawText(warrior);
    this.refreshBar();
  }

  /** What one of the drug gives him. */
  private get heal(): number {
    const drug = GameConfig.getMazeDrugTemplate(this.cureItem?.getTemplate().target ?? 0);
    return drug?.hpValue || ((this.warrior?.totalHp ?? 0) * (drug?.hpPercent ?? 0)) / 100;
  }

  /** As many as fill him, or as there are. */
  private get countToHeal(): number {
    const { totalHp = 0, hp = 0 } = this.warrior ?? {};
    return Math.max(1, Math.min(this.cureItem?.num ?? 0, Math.ceil((totalHp - hp) / (this.heal || 1))));
  }

  /** Runs to what he has now, and then to what the drug would make of it. */
  refreshBar(): void {
    const { warrior, shown } = this;
    if (!warrior) return;
    this.curePreBg.visible = false;
    Tween.clearAll(shown);
    const run = (to: Partial<typeof shown>, end: () => void) => {
      Tween.to(shown, to, SpeedUtil.transformTime(RUN_MS), Ease.linear, end).update = () => this.drawBar();
    };
    run({ hp: warrior.hpPercent, pre: warrior.hpPercent }, () => this.refreshCureBar(warrior, run));
  }

  private refreshCureBar(warrior: MazeWarrior, run: (to: { pre: number }, end: () => void) => void): void {
    if (this.destroyed || !warrior.alive || warrior.hp >= warrior.totalHp) return;
    run({ pre: Math.min(1, (warrior.hp + this.heal) / warrior.totalHp) }, () => this.showCurePre());
  }

  private drawBar(): void {
    const { barView, shown, warrior } = this;
    if (this.destroyed || !warrior) return;
    const { graphics } = barView;
    const { width, height, rim } = BAR;
    const draw = (share: number, fill: 'barFill' | 'barFillGreen', alpha = 1) => {
      const filled = share * (width - 2 * rim);
      const options = { grid: skinGrid(fill), alpha };
      if (filled > 24) drawPicture(graphics, skinUrl(fill), rim, rim, filled, height - 2 * rim, options);
    };
    graphics.clear();
    drawPicture(graphics, skinUrl('barBg'), 0, 0, width, height, { grid: skinGrid('barBg') });
    draw(shown.pre, 'barFillGreen', 0.6);
    draw(shown.hp, 'barFill');
    graphics.fillText(`${Math.floor(warrior.hp)}/${warrior.totalHp}`, width / 2, height / 2, {
      font: 'body',
      size: 20,
      bold: true,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }

  /** How much that is, over the end of the bar. */
  private showCurePre(): void {
    if (this.destroyed) return;
    const { curePreBg, shown, barView } = this;
    const drug = GameConfig.getMazeDrugTemplate(this.cureItem?.getTemplate().target ?? 0);
    const text = drug?.hpValue ? `+${drug.hpValue}` : `+${drug?.hpPercent ?? 0}%`;
    const { graphics } = curePreBg;
    graphics.clear();
    drawPicture(graphics, skinUrl('plate'), -48, -42, 96, 36, { grid: skinGrid('plate') });
    graphics.fillText(text, 0, -24, { font: 'title', size: 21, color: onDark.good, align: 'center', valign: 'middle' });
    curePreBg.pos(barView.x + shown.pre * BAR.width, barView.y);
    curePreBg.visible = true;
    curePreBg.scale(0);
    Tween.to(curePreBg, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(RUN_MS), Ease.backOut);
  }

  private drawText({ alive, hp, totalHp }: MazeWarrior): void {
    const text = alive ? (hp < totalHp ? '' : '當前夥伴不需要治療') : '當前夥伴已陣亡';
    this.batchBtn.visible = !text;
    this.txtView.text = text;
    this.txtView.color = alive ? onPaper.good : onPaper.bad;
  }

  private turnPage(step: number): void {
    const { warriorListView } = this;
    const last = Math.max(0, warriorListView.length - PAGE);
    warriorListView.scrollTo(Math.max(0, Math.min(last, warriorListView.startIndex + step)));
    this.onWarriorScroll();
  }

  private onWarriorScroll(): void {
    const { hScrollBar, length } = this.warriorListView;
    const { value = 0, max = 0 } = hScrollBar ?? {};
    const isLong = length > PAGE;
    for (const [arrow, works] of [
      [this.leftBtn, isLong && value > 0],
      [this.rightBtn, isLong && value < max],
    ] as const) {
      arrow.alpha = works ? 1 : OFF;
      arrow.mouseEnabled = works;
    }
  }
}
