import { PieRing, ProgressSequence } from '@/component';
import { ElfAwakenTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Ease, Point, Sprite, Tween } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ElfAwakenFireItemView } from './ElfAwakenFireItemView';

const { STAGES } = ElfAwakenTemplate;
const SIZE = 560;
const RADIUS = 260;
const FULL_BAR_MS = 1000;
/** At a break-through the nodes fly into the spirit, one after the other. */
const FLIGHT = { ms: 420, step: 50, y: -90 };

/** The first node stands at the left end of the arch, the last at its right. */
function placeOf(index: number): Point {
  const angle = (Math.PI * index) / (STAGES - 1);
  return new Point(-RADIUS * Math.cos(angle), -RADIUS * Math.sin(angle));
}

/** The nine stages on the way to an awakening star, on an arch around its own point. */
export class ElfAwakenRing extends Sprite {
  private readonly bar = this.addChild(
    new PieRing({ skin: 'ui/bg/elf_ring_bar.png', ground: 'ui/bg/elf_ring_bg.png', size: SIZE, start: 180, span: 180 }),
  );
  readonly fireItems = Array.from({ length: STAGES }, () => this.addChild(new ElfAwakenFireItemView()));
  private readonly seq = new ProgressSequence();
  private elf: Item | null = null;
  /** The stage and the star that the bar shows just now. */
  private currExp = 0;
  private currLevel = 0;
  private isFlying = false;

  constructor() {
    super();
    this.bar.pos(-SIZE / 2, -SIZE / 2).mouseEnabled = false;
    this.placeNodes();
  }

  /** For the spirit that it shows already, the bar runs to the new stage. */
  setData(elf: Item): void {
    if (elf.id !== this.elf?.id) {
      this.placeNodes();
      ({ awakenStage: this.currExp, star: this.currLevel } = elf.getElf());
    }
    this.elf = elf;
    if (!this.isFlying) this.drawNodes();
    this.initSeq(elf);
  }

  /** A light flies from the middle to the node of a stage. */
  light(stage: number): void {
    const node = this.fireItems[stage - 1];
    if (!node) return;
    const [from, to] = [this, node].map((sprite) => sprite.localToGlobal(new Point()));
    TipsView.flyLineEffect(from.x, from.y, to.x, to.y, () => {
      if (!this.destroyed) TipsView.showEffect('active_succ', this, node.x, node.y, { scale: 0.6 });
    });
  }

  breakThrough(done: () => void): void {
    const [ms, step] = [FLIGHT.ms, FLIGHT.step].map((time) => SpeedUtil.transformTime(time));
    this.isFlying = true;
    this.bar.visible = false;
    this.drawNodes(STAGES);
    for (const [i, node] of this.fireItems.entries()) {
      Tween.to(node, { x: 0, y: FLIGHT.y, scaleX: 0.2, scaleY: 0.2, alpha: 0 }, ms, Ease.cubicIn, null, i * step, true);
    }
    this.timerOnce(ms + STAGES * step, this, () => this.fireFlyEnd(done));
  }

  private fireFlyEnd(done: () => void): void {
    this.placeNodes();
    this.drawNodes();
    done();
  }

  private placeNodes(): void {
    this.isFlying = false;
    this.bar.visible = true;
    for (const [i, node] of this.fireItems.entries()) {
      const { x, y } = placeOf(i);
      Tween.clearAll(node);
      node.pos(x, y).scale(1).alpha = 1;
    }
  }

  private drawNodes(lit = this.litStages): void {
    for (const [i, node] of this.fireItems.entries()) {
      node.setData(GameConfig.getElfAwakenTemplate(this.elf?.templateId ?? 0, i + 1), i < lit);
    }
  }

  /** At its last star a spirit has lit them all. */
  private get litStages(): number {
    return this.elf?.getNextElfStarTemplate() ? this.elf.getElf().awakenStage : STAGES;
  }

  /** Through the rest of each star that lies between, then up to the spirit's stage. */
  private initSeq(elf: Item): void {
    const { seq } = this;
    const star = elf.getElfStar();
    const add = (from: number, to: number, level: number) =>
      seq.add(from, to, STAGES, level, SpeedUtil.transformTime(((to - from) / STAGES) * FULL_BAR_MS));
    seq.clear();
    let from = this.currExp;
    for (let level = this.currLevel; level < star; level++, from = 0) add(from, STAGES, level);
    add(elf.getNextElfStarTemplate() ? from : STAGES, this.litStages, star);
    seq.start(this, this.drawBar);
  }

  /** The bar begins at the first node. */
  private drawBar(): void {
    ({ value: this.currExp, level: this.currLevel } = this.seq);
    this.bar.share = (this.currExp - 1) / (STAGES - 1);
  }
}
