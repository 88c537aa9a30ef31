import { describeForm, type ShowcaseData, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import type { DevilStoneTemplate } from '@/conf/devil/DevilStoneTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { STONE_AURA } from '@/conf/goods';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GuideView, TipsView } from '@/core/ui';
import { Ease, type Sprite, Tween } from '@/engine';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { GuideClient } from '@/view/GuideClient';
import { GearSheet } from '../GearSheet';
import { SOCKET } from '../Socket';
import { WarriorBaseView } from '../WarriorBaseView';
import { DevilChainBadge } from './DevilChainBadge';
import type layout from './DevilSetView.layout';
import { DevilSetViewItem } from './DevilSetViewItem';

export const GUIDE_SLOT = 14907;
/** The first socket stands at the upper right, so that the hero's head is free. */
const [TOP, FIRST_ANGLE, STEP] = [-90, -60, 60];
const RING = { x: 262, y: 252, aboveFoot: 330 };
const SPREAD_MS = 420;
/** Of the figure on the lowest stage, and at most. */
const [USUAL, LARGEST] = [0.72, 1];

/** A stone raises either attack alike, and a hero has but one. */
const withOneAttack = (stone: DevilStoneTemplate) => ({ ...stone, att: stone.phyAtt, phyAtt: 0, magAtt: 0 });

export interface DevilSetView extends Named<typeof layout> {}

/** A hero within the ring of his devil stones, and what raising the chosen one brings. */
export class DevilSetView extends WarriorBaseView implements GuideClient {
  /** The chosen position. */
  select = 0;
  private readonly slots: DevilSetViewItem[] = [];
  private readonly chain = new DevilChainBadge();
  private sheet!: GearSheet;
  /** 0: all sockets are at the top of the ring. 1: each has its place. */
  private spread = 1;

  constructor(private readonly first: WarriorDevilStone) {
    super(first.warrior, 'DevilSetView', { scenery: false, largest: LARGEST });
  }

  get selected(): WarriorDevilStone {
    return this.warrior.gear.devilStoneList[this.select - 1];
  }

  /** Null at the top level, and for an empty socket. */
  get upgradeCost(): ConsumeItem | null {
    const now = this.selected.item?.getDevilStoneTemplate();
    const next = now && GameConfig.getDevilStoneTemplate(now.id, now.level + 1);
    return next ? ConsumeItem.createBy(STONE_AURA, next.upgradeNum) : null;
  }

  /** The chosen stone is new, or has risen. */
  flash(): void {
    if (this.selected.item) TipsView.showEffect('equip_succ', this.slots[this.select - 1], SOCKET / 2, SOCKET / 2);
  }

  onSelectDevilStone(position: number): void {
    if (position === this.select) return;
    this.mark(false);
    this.select = position;
    this.mark(true);
    this.drawStone();
  }

  override changeSize(): void {
    super.changeSize();
    if (this.slots.length) this.arrange();
  }

  override destroy(): void {
    this.mark(false);
    super.destroy();
  }

  getGuideList(): number[] {
    return [GUIDE_SLOT];
  }

  getGuideTarget(_id: number): Sprite | null {
    const slot = GameData.warriorData.getMajorWarriorCanEquipDevilStone();
    return this.visible && this.warrior.isMajor() && slot ? this.slots[slot.pos - 1] : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected override describe(warrior: Warrior): ShowcaseData {
    return { ...describeForm(warrior.getForm()), power: warrior.gear.getDevilSetFc(), bare: true };
  }

  protected createParts(): void {
    for (const { pos } of this.warrior.gear.devilStoneList) {
      this.slots.push(this.ringView.addChild(new DevilSetViewItem(pos)));
    }
    this.chainBox.addChild(this.chain);
    this.sheet = new GearSheet(this);
    this.on('CLICK_DEVIL_STONE', this, this.onSelectDevilStone);
  }

  protected override setWarriorData(warrior: Warrior): void {
    const isFirst = !this.select;
    this.mark(false);
    this.select = 0;
    super.setWarriorData(warrior);
    for (const [i, slot] of warrior.gear.devilStoneList.entries()) this.slots[i].setData(slot);
    const open = warrior.gear.devilStoneList.find((slot) => slot.isOpen())?.pos ?? 1;
    this.onSelectDevilStone(isFirst ? this.first.pos : open);
    this.unfold();
    GuideView.check();
  }

  protected draw(): void {
    const { warrior, nameBox } = this;
    const form = warrior.getFormTemplate();
    const name = GameResource.fill(
      '<{0}>{1}<#n> {2}級',
      ColorTemplate.getHexColor(warrior.getColor()),
      form.name,
      warrior.level,
    );
    writeIn(nameBox, name, { on: 'picture', font: 'title', size: 30, align: 'center' });
    this.chain.setData(warrior);
    if (this.select) this.drawStone();
  }

  /** The slot's red dots may change while those of its hero stay. */
  private mark(on: boolean): void {
    if (!this.select) return;
    const { selected } = this;
    selected.offFlagChange(this, this.drawStone);
    selected.setFlag(WarriorDevilStone.FLAG_SLOT_SELECTED, on);
    if (on) selected.onFlagChange(this, this.drawStone);
  }

  private drawStone(): void {
    const { selected: slot, equipBtn } = this;
    const stone = slot.item?.getDevilStoneTemplate() ?? null;
    const next = stone && GameConfig.getDevilStoneTemplate(stone.id, stone.level + 1);
    const isTold = !slot.warrior.noPosAndLevel();
    equipBtn.disabled = !slot.isOpen();
    this.sheet.setData({
      item: slot.item,
      now: stone && withOneAttack(stone),
      next: next && withOneAttack(next),
      cost: this.upgradeCost,
      hint: '點擊裝備按鈕或加號按鈕，可裝備魄晶',
      hasBetter: isTold && slot.hasFlag(WarriorDevilStone.FLAG_SLOT_BETTER_STONE),
      canUpgrade: isTold && slot.hasFlag(WarriorDevilStone.FLAG_SLOT_UPGRADE),
    });
  }

  /** The sockets come out of the top of the ring, each to its place. */
  private unfold(): void {
    Tween.clearAll(this);
    this.unfolded = 0;
    Tween.to(this, { unfolded: 1 }, SpeedUtil.transformTime(SPREAD_MS), Ease.sineOut);
  }

  private get unfolded(): number {
    return this.spread;
  }

  private set unfolded(share: number) {
    this.spread = share;
    this.arrange();
  }

  private arrange(): void {
    const { showBox, spread, slots, linkView } = this;
    const scale = Math.min(LARGEST, (showBox.height - 48) / 760) / USUAL;
    const middle = showBox.y + showBox.height - RING.aboveFoot * scale;
    const points = slots.map((_, i) => {
      const angle = ((TOP + (FIRST_ANGLE + i * STEP - TOP) * spread) * Math.PI) / 180;
      return {
        x: 360 + Math.cos(angle) * RING.x * Math.min(scale, 1.1),
        y: middle + Math.sin(angle) * RING.y * scale,
      };
    });
    linkView.graphics.clear();
    points.forEach(({ x, y }, i) => {
      const next = (i + 1) % points.length;
      slots[i].pos(x - SOCKET / 2, y - SOCKET / 2);
      const isLit = [i, next].every((place) => this.warrior.gear.devilStoneList[place].item);
      linkView.graphics.drawLine(x, y, points[next].x, points[next].y, isLit ? gold[300] : '#7A7396', isLit ? 4 : 2);
    });
  }
}
