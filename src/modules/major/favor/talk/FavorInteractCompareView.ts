import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { CounterId } from '@/conf/profile/CounterId';
import { type Callback, Ease, Image, runCallback, TICK_MS, Tween } from '@/engine';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './FavorInteractCompareView.layout';

const RULE = '三個骰子總和為<#o>3～9<#n>算小，<#o>10～18<#n>算大';
const BIG_FROM = 10;
/** Where the dice lie on their cloth. */
const DICE = [
  { x: 130, y: 168 },
  { x: 296, y: 140 },
  { x: 462, y: 172 },
];
const FRAMES = 4;
/** In ticks: the cup is lifted, then the dice turn in steps. */
const [LIFT, STEP, STEPS] = [10, 4, 12];
const HOP = 46;

export interface FavorInteractCompareView extends Named<typeof layout> {}

/** Three dice: the player guesses whether they will be big or small together. */
export class FavorInteractCompareView extends AbstractPopup {
  /** The dice turn. */
  isThrowing = false;
  private readonly dice = DICE.map(({ x, y }) => Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5, x, y }));
  private onRest: Callback = null;

  constructor(readonly favorNpc: FavorNpc) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.diceBox.addChildren(...this.dice);
    follow(this, GameData.profile.getCd(CounterId.FAVOR_GAMES), this.drawRest);
    this.reset();
    this.drawRest();
  }

  /** Ready for a guess. */
  reset(): void {
    this.setWaiting(false);
    this.showButtons(false);
    for (const die of this.dice) die.skin = 'ui/favor/dice_6.png';
    writeIn(this.textBox, RULE, { size: 23, align: 'center' });
  }

  setWaiting(waiting: boolean): void {
    this.selectBigBtn.disabled = this.selectSmallBtn.disabled = waiting;
  }

  /** `onRest` runs when the dice lie, and the player has seen who has won. */
  throwDice(faces: readonly number[], won: boolean, onRest: Callback): void {
    this.isThrowing = true;
    this.onRest = onRest;
    this.timerOnce(ticks(LIFT), this, this.turn, [0, faces, won]);
  }

  private turn(step: number, faces: readonly number[], won: boolean): void {
    if (step >= STEPS) {
      this.rest(faces, won);
      return;
    }
    this.dice.forEach((die, i) => {
      die.skin = `ui/favor/dice_shake_${(step + i) % FRAMES}.png`;
      const home = DICE[i];
      // Each hop is lower than the one before.
      const height = HOP * (1 - step / STEPS) * ((step + i) % 2);
      Tween.to(
        die,
        { y: home.y - height, rotation: ((step * 47 + i * 31) % 60) - 30 },
        ticks(STEP),
        Ease.sineInOut,
        null,
        0,
        true,
      );
    });
    this.timerOnce(ticks(STEP), this, this.turn, [step + 1, faces, won]);
  }

  private rest(faces: readonly number[], won: boolean): void {
    this.dice.forEach((die, i) => {
      Tween.clearAll(die);
      die.skin = `ui/favor/dice_${faces[i]}.png`;
      die.rotation = 0;
      die.pos(DICE[i].x, DICE[i].y);
    });
    const sum = faces.reduce((total, face) => total + face, 0);
    const pattern = sum >= BIG_FROM ? '<#o>{0}<#n>大，{1}' : '<#o>{0}<#n>小，{1}';
    writeIn(this.textBox, GameResource.fill(pattern, sum, won ? '你贏了' : '你輸了'), {
      size: 30,
      font: 'title',
      align: 'center',
    });
    this.isThrowing = false;
    this.showButtons(true);
    runCallback(this.onRest);
  }

  private showButtons(hasResult: boolean): void {
    this.confirmBtn.visible = hasResult;
    this.selectBigBtn.visible = this.selectSmallBtn.visible = !hasResult;
  }

  private drawRest(): void {
    this.restLabel.text = GameResource.fill(
      '今日剩餘互動{0}次',
      GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue(),
    );
  }
}

const ticks = (count: number) => SpeedUtil.transformTime(count * TICK_MS);
