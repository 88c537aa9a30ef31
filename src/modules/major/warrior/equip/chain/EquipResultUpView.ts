/*
 * Plays the entrance of a reached chain level: title, tip, skill cards, attribute lines and at
 * last the button. `createChildren` schedules everything at once, with delays counted from the
 * same moment, so the order on screen rests on the numbers alone. The end of the button's rise
 * calls `onEntered`, which unlocks closing.
 */
import { AttrRows, Rays } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { TipsView } from '@/core/ui';
import { Ease, type PointerEvt, type Sprite, Tween } from '@/engine';
import type { WarriorChain } from '@/model/meta/warrior/WarriorChain';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { chainGains } from '../chainGains';
import type layout from './EquipResultUpView.layout';
import { EquipResultUpViewItem } from './EquipResultUpViewItem';

const TIP = { way: 160, ms: 240, ease: Ease.circOut };
const CARD = { way: 200, ms: 400, ease: Ease.sineOut };
/**
 * Middles of the cards. At a width of 192 the first spans 38 to 230 and the next starts at 264.
 */
const CARD_X = [134, 360, 586];
const CARD_Y = 336;
const LINES_AT = 1200;
const LINE_STEP = 100;

export interface EquipResultUpView extends Named<typeof layout> {}

/** A chain level that offers skills: they come in on cards, one after the other. */
export class EquipResultUpView extends AbstractFullPopup {
  override modalAlpha = 0.97;
  override celebrates = true;
  /**
   * Set once the last part has risen; until then `onClose` does nothing.
   */
  private isTweenEnd = false;

  constructor(readonly chain: WarriorChain) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { chain, titleSp, box } = this;
    const reached = GameConfig.getEquipChainTemplate(chain.getChainWarrior().gear.getEquipChainLevel());
    const lines = chainGains(chain);
    const rows = this.propBgSp.addChild(new AttrRows({ dark: true }));
    rows.setData(lines);
    // Index 0 puts the rays behind the halo, the disc and the text.
    titleSp.addChildAt(new Rays(900), 0);
    this.activateTipSp.text = GameResource.fill('{0}色啟靈已啟動', ColorTemplate.getName(reached?.color ?? 0));
    // Only a press on empty ground closes; one on a card or the button has another target.
    this.on('click', this, (e: PointerEvt) => (e.target === this || e.target === box) && this.onClose(e));

    Tween.from(titleSp, { scaleX: 0, scaleY: 0 }, 300, Ease.backOut);
    rise(this.activateTipSp, 400, TIP);
    // Skills beyond the three places are dropped. The cards start at 500, 620 and 740 ms, so the
    // last one stands at 1140, before the attribute lines play at 1200.
    reached?.skillList.slice(0, CARD_X.length).forEach((skillId, i) => {
      rise(box.addChild(new EquipResultUpViewItem(skillId)).pos(CARD_X[i], CARD_Y), 500 + 120 * i, CARD);
    });
    rise(this.replaceTipSp, 860, TIP);
    rise(this.propTitleSp, 960, TIP);
    rows.visible = false;
    this.timerOnce(LINES_AT, this, () => Object.assign(rows, { visible: true }).play());
    // Waits for the lines: with five of them the button starts at 1200 + 100 * 6 = 1800 ms and
    // stands at 2040.
    rise(this.pathBtn, LINES_AT + LINE_STEP * (lines.length + 1), TIP, () => this.onEntered());
  }

  override onClose(e?: PointerEvt): void {
    if (this.isTweenEnd) super.onClose(e);
  }

  /**
   * Reports the key as handled even while the entrance still holds the popup open.
   */
  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  private onEntered(): void {
    const { pathBtn } = this;
    this.isTweenEnd = this.hintLabel.visible = true;
    TipsView.showGuideTip(pathBtn);
  }
}

/**
 * Takes the current y as the goal, so a part must be placed before this call. It is moved down and
 * made transparent at once, which hides it during its delay: a card for y 336 starts at 536.
 */
function rise(part: Sprite, at: number, { way, ms, ease }: typeof TIP, done?: () => void): void {
  const { y } = part;
  Object.assign(part, { y: y + way, alpha: 0 });
  Tween.to(part, { y, alpha: 1 }, ms, ease, done, at);
}
