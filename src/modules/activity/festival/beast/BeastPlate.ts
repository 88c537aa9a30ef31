import { CommonHeadView } from '@/component';
import type { Named } from '@/component/layout';
import { Ease, Tween, View } from '@/engine';
import type { Beast } from '@/model/meta/festival/Beast';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type layout from './BeastPlate.layout';

const [HEAD, FACE] = [100, 72];
const [MS, TRAIL_MS] = [240, 640];

/** A beast of the ladder, and what it has left. */
interface State {
  beast: Beast;
  id: number;
  hp: number;
}

export interface BeastPlate extends Named<typeof layout> {}

/** Head, name and life of the beast that the player faces. What changes while the bar still moves shows right after it. */
export class BeastPlate extends View {
  private readonly head = new CommonHeadView(HEAD, FACE);
  private shown: State | null = null;
  private last: State | null = null;
  private isMoving = false;

  constructor() {
    super();
    this.createView('BeastPlate');
    this.headBox.addChild(this.head);
    // It lies on the ground of the bar that trails behind it.
    this.hpBar.skin = '';
    this.visible = false;
  }

  show(beast: Beast | null, id: number, hp: number): void {
    this.visible = !!beast;
    this.last = beast && { beast, id, hp };
    if (!this.isMoving) this.follow();
  }

  /** Sets the bars at once for the first beast, and else lets them run; those of a beaten one run empty first. */
  private follow(): void {
    const { last, shown } = this;
    if (!last || (shown && last.id === shown.id && last.hp === shown.hp)) return;
    if (!shown) {
      this.draw(last);
      return;
    }
    const isBeaten = last.id !== shown.id;
    const value = isBeaten ? 0 : last.hp / last.beast.hp;
    this.isMoving = true;
    Tween.to(this.redBar, { value }, SpeedUtil.transformTime(TRAIL_MS), Ease.sineInOut, null, 0, true);
    Tween.to(this.hpBar, { value }, SpeedUtil.transformTime(MS), Ease.sineInOut, () => {
      this.isMoving = false;
      if (isBeaten) this.draw(last);
      else this.write(last);
      this.follow();
    });
  }

  private draw(state: State): void {
    const value = state.hp / state.beast.hp;
    Tween.clearAll(this.redBar);
    this.hpBar.value = this.redBar.value = value;
    this.head.setData(state.beast.assets);
    this.nameLabel.text = state.beast.name;
    this.write(state);
  }

  private write(state: State): void {
    this.shown = state;
    this.hpBar.label = `${state.hp}/${state.beast.hp}`;
  }
}
