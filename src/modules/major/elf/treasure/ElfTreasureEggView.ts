import { EffectView, ItemView, Rays, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark, paper, quality } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { ElfTreasureEggTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, Ease, type Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ElfTreasureEggContext } from '@/model/meta/elf/ElfTreasureContext';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SECOND } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import { ElfFigure } from '../ElfFigure';
import type layout from './ElfTreasureEggView.layout';

const SECONDS = 10;
/** The rare egg flashes, and the rare burst begins early. */
const [ORDINARY, RARE] = [1, 2];
/** Frames of the knock. */
const [EARLY_BURST, OPENS] = [4, 26];
/** Degrees by which it rocks. */
const [GENTLE, HEAVY] = [6, 12];
const FLASH = { from: 13, alpha: 0.2 };
const POP_MS = 200;

export interface ElfTreasureEggView extends Named<typeof layout> {}

/**
 * The egg at the end of a tracking map, which the player knocks open. Once it is open, the end of its count raises "E_AUTO"
 * and a tap beside it "E_STOP".
 */
export class ElfTreasureEggView extends AbstractPopup {
  override modalAlpha = 0.84;
  override celebrates = true;
  readonly template: ElfTreasureEggTemplate | null;
  readonly award: AwardItem;
  private isOpen = false;
  private isHeavy = false;
  private timeDown = SECONDS;
  /** Frames since the knock; below 0 before it. */
  private eggFrame = -1;

  constructor(readonly eggContext: ElfTreasureEggContext) {
    super();
    const { eggId, itemVO } = eggContext;
    this.template = GameConfig.getElfTreasureEggTemplate(eggId);
    this.award = this.template?.award ?? AwardItem.createBy(itemVO.templateId, itemVO.num);
  }

  override createChildren(): void {
    super.createChildren();
    const { type = ORDINARY } = this.eggContext;
    this.nameLabel.text = type === RARE ? '金紋靈卵' : '靈卵';
    this.lightBox.addChild(new Rays(980, type === RARE ? gold[300] : quality[2].line));
    this.glowView.skin = AssetsUtil.getUIBgUrl(`elf_egg_light_${type}.png`);
    this.awardTip.visible = false;
    this.gentleBtn.on('click', this, () => this.onOpen(false));
    this.heavyBtn.on('click', this, () => this.onOpen(true));
    this.eggView.on('click', this, () => this.onOpen(false));
    AssetsUtil.preLoadUIBg('elf_egg_broken.png');
  }

  override showHandler(): void {
    super.showHandler();
    this.timerLoop(SECOND, this, this.onTime);
    this.onTime();
  }

  /** Knocks the egg, once. */
  onOpen(isHeavy: boolean): void {
    if (this.eggFrame >= 0) return;
    this.isHeavy = isHeavy;
    this.eggFrame = 0;
    this.hintLabel.text = '';
    this.clearTimer(this, this.onTime);
    this.frameLoop(1, this, this.onKnockFrame);
  }

  override onClose(): void {
    if (this.isOpen) Dispatcher.dispatch(this, 'E_STOP');
  }

  /** The back key knocks a closed egg. */
  override onEscape(): boolean {
    if (this.isOpen) this.onClose();
    else this.onOpen(false);
    return true;
  }

  private onTime(): void {
    const left = this.timeDown--;
    if (!this.isOpen) {
      this.hintLabel.text = GameResource.fill('{0}s後自動開啟', left);
      if (left <= 0) this.onOpen(false);
      return;
    }
    const text = GameResource.fill('<#g>{0}s<#n>後自動尋寶', left);
    this.hintLabel.text = '點擊空白處關閉';
    writeIn(this.autoBox, text, { on: 'picture', size: 24, color: onDark.number, align: 'center' });
    if (left > 0) return;
    this.clearTimer(this, this.onTime);
    Dispatcher.dispatch(this, 'E_AUTO');
  }

  private onKnockFrame(): void {
    const frame = this.eggFrame++;
    const effectType = this.template?.effectType ?? 1;
    if (frame % 2 === 0) {
      this.glowView.alpha = Math.min(frame / 16, 0.8);
      this.eggView.rotation = (this.isHeavy ? HEAVY : GENTLE) * Math.sin((2 * Math.PI * frame) / 8);
    }
    if (frame === (effectType === RARE ? EARLY_BURST : OPENS)) this.burst(effectType);
    if (frame < OPENS) return;
    this.clearTimer(this, this.onKnockFrame);
    this.eggView.rotation = 0;
    this.isOpen = true;
    this.stopBtn.label = this.award.getTemplate().isElf() ? '查看禦靈' : '停止尋蹤';
    this.gentleBtn.visible = this.heavyBtn.visible = false;
    this.stopBtn.visible = this.goOnBtn.visible = true;
    this.timeDown = SECONDS;
    this.timerLoop(SECOND, this, this.onTime);
  }

  private burst(effectType: number): void {
    const effect = this.burstBox.addChild(EffectView.create());
    const onFrame = (frame: number) => {
      const { key = 0, total = 0 } = effect.effect ?? {};
      if (frame >= key) this.showFound();
      if (this.eggContext.type === RARE && frame >= FLASH.from) {
        this.flash((FLASH.alpha * (total - frame)) / (total - FLASH.from));
      }
    };
    effect.setData(`egg_bomb_${effectType}`, true, false, { scale: 1.5 }, onFrame, () => {
      this.showFound();
      this.flash(0);
    });
  }

  private flash(alpha: number): void {
    const { flashView, x, y } = this;
    flashView.alpha = alpha;
    flashView.graphics.clear();
    flashView.graphics.drawRect(-x, -y, ClientConfig.width, ClientConfig.height, paper[50]);
  }

  private showFound(): void {
    const { award, awardTip, awardLabel, foundBox } = this;
    if (awardTip.visible) return;
    const template = award.getTemplate();
    this.shellView.skin = 'ui/bg/elf_egg_broken.png';
    this.glowView.visible = false;
    awardLabel.text = `獲得 ${template.name}${award.num > 1 ? `×${award.num}` : ''}`;
    awardLabel.color = template.getHexColor();
    awardTip.visible = true;
    foundBox.addChild(this.createFound());
    for (const part of [awardTip, foundBox]) {
      Tween.from(part, { scaleX: 0, scaleY: 0 }, SpeedUtil.transformTime(POP_MS), Ease.linear);
    }
  }

  /** What the egg held, standing on its own point. */
  private createFound(): Sprite {
    const kind = GameConfig.getElfTemplate(this.award.id);
    if (kind) return new ElfFigure(320).show(kind);
    const cell = new ItemView(150, 138);
    cell.dataSource = this.award;
    return cell.pos(-cell.width / 2, -cell.height - 60);
  }
}
