import { describeWarrior, Showcase, type ShowcaseData, type ShowcaseOptions } from '@/component';
import { type Box, Dispatcher, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { iconsOf } from '../commands';

/**
 * The base of a hero's pages: he stands there with banner and power, and the player pages through all whom he has. Raises
 * "SWITCH_WARRIOR" with the new one. A subclass names its layout, a `warriorPage`, and extends `draw`.
 */
export abstract class WarriorBaseView extends View {
  declare showBox: Box;
  readonly showcase: Showcase<Warrior>;
  /** Its order stays while the page is open, also when a hero gets stronger than his neighbour. */
  readonly warriorList = GameData.warriorData.getRecruitedList();

  constructor(
    public warrior: Warrior,
    private readonly layoutName: string,
    look: Omit<ShowcaseOptions<Warrior>, 'describe'> = {},
  ) {
    super();
    this.showcase = new Showcase<Warrior>({ ...look, describe: (shown) => this.describe(shown) });
  }

  override createChildren(): void {
    const { showcase } = this;
    this.createView(this.layoutName);
    this.showBox.addChild(showcase);
    showcase.setData(this.warriorList, this.warrior);
    showcase.on('E_SWITCH', this, this.onSwitch);
    // After a reconnect all heroes are filled anew without a word of their own.
    GameData.warriorData.onUpdate(this, this.onUpdate);
    this.createParts();
    this.setWarriorData(this.warrior);
  }

  /** What stands before the disc: by default the hero himself. */
  protected describe(warrior: Warrior): ShowcaseData {
    return describeWarrior(warrior);
  }

  /** Makes what the layout doesn't hold. */
  protected abstract createParts(): void;

  /** Draws the subclass's parts for `warrior`: when he comes, and after he or one of his flags has changed. */
  protected abstract draw(): void;

  /** Another hero shows from now on. Call the base first. */
  protected setWarriorData(warrior: Warrior): void {
    this.warrior.offUpdate(this, this.onUpdate);
    this.warrior.offFlagChange(this, this.onUpdate);
    this.warrior = warrior;
    warrior.onUpdate(this, this.onUpdate);
    warrior.onFlagChange(this, this.onUpdate);
    this.draw();
    // His neighbours' figures come with the showcase.
    for (const step of [-1, 1]) {
      const form = this.warriorList[this.showcase.slider.neighbour(step)]?.getForm();
      const skills = form?.getAllSkillList().map((skill) => skill.getTemplate());
      AssetsUtil.preLoad(iconsOf(skills), null, AssetsUtil.iconPool);
    }
  }

  /** One answer changes a hero many times: he is drawn once, before the next picture. */
  protected onUpdate(): void {
    this.callLater(this, this.redraw);
  }

  protected redraw(): void {
    this.showcase.redraw();
    this.draw();
  }

  private onSwitch(warrior: Warrior): void {
    this.setWarriorData(warrior);
    Dispatcher.dispatch(this, 'SWITCH_WARRIOR', warrior);
  }
}
