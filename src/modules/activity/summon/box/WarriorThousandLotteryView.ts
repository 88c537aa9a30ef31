/*
 * Shows a thousand box with its floating figure, use count and time left, between beams that sway.
 * `createChildren` fills the sprites of the layout once; after that `draw` follows the updates of
 * the box and `drawLight` follows the frame loop. The two share no state: `step` belongs to the
 * beams alone.
 */
import { CountDownView, EffectView, hover, RoleBonesView, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import type { Item } from '@/model/meta/item/Item';
import { BOX_FIGURE, BOX_GROUND } from '@/model/meta/summon/ThousandLottery';
import { AbstractFullPopup } from '@/view';
import { showTimeLeft, writeUseCount } from '../boxTexts';
import { BoxLights } from './BoxLights';
import type layout from './WarriorThousandLotteryView.layout';

/**
 * The same point as the foot of the beams in the layout, so that they seem to rise from the
 * circle. Move both together.
 */
const CIRCLE = { x: 360, y: 894, scale: 1.2 };
const BUTTON_LIGHT_PAUSE = 50;
/** The beams lean so far outwards, and sway by so much in so many steps. */
const BEAMS = { inner: 9, outer: 24, sway: 6, steps: 70 };

export interface WarriorThousandLotteryView extends Named<typeof layout> {}

/** A thousand box, afloat over its circle. Raises "E_EXPIRED" when its time is over. */
export class WarriorThousandLotteryView extends AbstractFullPopup {
  private readonly timeView = new CountDownView();
  private step = 0;

  constructor(readonly box: Item) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { pointView, lotteryBtn } = this;
    this.bg.skin = BOX_GROUND;
    const circle = EffectView.create().setData('thousand_lottery_spin', true, true, { scale: CIRCLE.scale });
    pointView.addChildren(circle.pos(CIRCLE.x, CIRCLE.y), new BoxLights());
    const figure = this.figureBox.addChild(new RoleBonesView());
    figure.offsetType = 'warriorUpLottery';
    figure.setData(BOX_FIGURE);
    hover(figure, { x: 0, y: 14, ms: 4800 });
    const light = lotteryBtn.addChild(EffectView.create()).pos(lotteryBtn.width / 2, lotteryBtn.height / 2 - 3);
    light.loopDelay = BUTTON_LIGHT_PAUSE;
    light.setData('summon_button_light', true, true);
    TitleSweep.over(this.title);
    this.timeBg.addChild(this.timeView);
    this.frameLoop(2, this, this.drawLight);
    this.box.onUpdate(this, this.draw);
    this.drawLight();
    this.draw();
  }

  /** Its beams would fall on the bag. */
  protected override get needsPictures(): boolean {
    return true;
  }

  /**
   * Also called from outside when the bag changes. Each call sets the countdown anew from the time
   * the box has left.
   */
  draw(): void {
    writeUseCount(this.bgSp, this.box);
    showTimeLeft(this.timeView, this.box, '<#g>{0}<#n>後千機寶匣失效', skinUrl('veil'), () => this.event('E_EXPIRED'));
  }

  private drawLight(): void {
    // The first call comes from `createChildren` and must place the beams even if the page isn't
    // seen yet; from then on they rest while it is hidden.
    if (this.step && !this.isSeen) return;
    // One sway takes 70 steps, which is 140 frames, as the loop runs on every second one. At step
    // 0 the beams lean 9 and 24 degrees; near step 17 the sway is almost 6, and they close up to
    // about 15 and 18.
    const sway = BEAMS.sway * Math.sin((2 * Math.PI * this.step++) / BEAMS.steps);
    this.rightLight.rotation = BEAMS.inner + sway;
    this.rightLightTwo.rotation = BEAMS.outer - sway;
    // The left beams mirror the right ones, so these must be turned first.
    this.leftLight.rotation = -this.rightLight.rotation;
    this.leftLightTwo.rotation = -this.rightLightTwo.rotation;
  }
}
