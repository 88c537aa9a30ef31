import { RoleBonesView } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { clock, Sprite } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopup } from '@/view';
import type layout from './NameView.layout';
import { Sparkles } from './Sparkles';

const PROTAGONIST = 101;
/** The figure's middle, and where the paper ends it. */
const ROLE_X = 176;
const ROLE_Y = 376;
const ROLE_BOTTOM = 748;

// A light runs over the title.
const SWEEP_EVERY = 30;
const SWEEP_STEP = 10;
const SWEEP_FROM = -200;
const SWEEP_WIDTH = 70;
const SWEEP_PAUSE = 2000;

export interface NameView extends Named<typeof layout> {}

/** A new player names his role. */
export class NameView extends AbstractPopup {
  override closeAnyWhere = false;
  private readonly sweep = new Sprite();
  private sweepX = SWEEP_FROM;
  private nextSweep = 0;

  override createChildren(): void {
    super.createChildren();
    this.nameInput.editable = !ClientConfig.banInput;
    this.showRole();
    this.titleBox.addChild(new Sparkles());
    this.titleLight.mask = this.sweep;
    this.timerLoop(SWEEP_EVERY, this, this.onTitleFrame);
  }

  /** Leaves as much of the name as may be. */
  checkInput(): void {
    this.nameInput.text = DataUtil.fitString(this.nameInput.text, DataUtil.NAME_WIDTH);
  }

  private showRole(): void {
    const { roleArea } = this;
    const form = GameConfig.getWarriorFormTemplate(GameConfig.getWarriorTemplate(PROTAGONIST)?.initForm ?? 0);
    const role = roleArea.addChild(new RoleBonesView());
    role.offsetType = 'name';
    role.setData(form?.actualAssets ?? 0);
    role.pos(ROLE_X, ROLE_Y);
    const half = new Sprite();
    half.graphics.drawRect(-roleArea.x, 0, ClientConfig.width / 2, ROLE_BOTTOM, '#000000');
    roleArea.mask = half;
  }

  private onTitleFrame(): void {
    if (clock.now < this.nextSweep) return;
    const { graphics } = this.sweep;
    graphics.clear();
    this.sweepX += SWEEP_STEP;
    if (this.sweepX < this.titleLight.width) {
      graphics.drawRect(this.sweepX, 0, SWEEP_WIDTH, this.titleLight.height, '#000000');
    } else {
      this.sweepX = SWEEP_FROM;
      this.nextSweep = clock.now + SWEEP_PAUSE;
    }
  }
}
