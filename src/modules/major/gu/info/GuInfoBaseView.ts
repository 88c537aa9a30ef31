import { pulse, Showcase } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { type Box, Dispatcher, Image, type Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Gu } from '@/model/meta/gu/Gu';
import { DateUtil } from '@/utils/DateUtil';
import { GuActivateCmd, GuStarUpgradeCmd } from '../../commands';
import { describeGu, figureOf } from '../describeGu';
import { GuTypeMark } from '../GuTypeMark';
import { GuLinkWarriorViewItem } from './GuLinkWarriorViewItem';

const LINK_STEP = 98;
const MUTATION_Y = 84;
const LIGHT = 480;
const SECOND_TAP_MS = 300;

/**
 * The base of a gu's pages: it stands there with banner, power, and the heroes whom it serves, and the player pages through
 * all that he has. Raises "E_SWITCH_GU" with the new one. A subclass names its layout, a `guPage`, and extends `draw`.
 */
export abstract class GuInfoBaseView extends View {
  declare showBox: Box;
  declare markBox: Box;
  declare linkBox: Box;
  readonly showcase = new Showcase<Gu>({ describe: describeGu, offsetType: 'guInfo', largest: 0.84 });
  /** Its order stays while the page is open. */
  readonly guList = GameData.guData.recruitedList;
  protected links: GuLinkWarriorViewItem[] = [];
  private readonly typeMark = new GuTypeMark();
  private readonly mutateIcon = new Image('ui/gu/mutated.png').pos(0, MUTATION_Y);

  constructor(
    public gu: Gu,
    private readonly layoutName: string,
  ) {
    super();
  }

  override createChildren(): void {
    const { showcase, guList } = this;
    this.createView(this.layoutName);
    this.showBox.addChild(showcase).on('E_SWITCH', this, this.switchGu);
    this.markBox.addChildren(this.typeMark, this.mutateIcon);
    const light = showcase.discBox.addChild(new Image('ui/bg/gu_light.png'));
    pulse(light.pivot(LIGHT / 2, LIGHT / 2));
    showcase.setData(guList, this.gu);
    if (ClientConfig.isDebugPlatform()) this.addFigureEditors();
    this.createParts();
    this.setData(this.gu);
  }

  /** Makes what the layout doesn't hold. */
  protected abstract createParts(): void;

  /** Draws the subclass's parts for `gu`: when it comes, and whenever it or one of its flags has changed. */
  protected draw(): void {
    const { gu, linkBox } = this;
    this.typeMark.setData(gu.getTemplate().type);
    this.mutateIcon.visible = gu.mutate;
    for (const slot of this.links) slot.destroy();
    this.links = gu.getGuLinkList().map((link, i) => {
      const slot = new GuLinkWarriorViewItem(link);
      slot.name = `guLink${i + 1}`;
      return slot.pos(2, i * LINK_STEP);
    });
    linkBox.addChildren(...this.links);
  }

  /** Another gu shows from now on. Call the base first. */
  protected setData(gu: Gu): void {
    this.gu.offAllCaller(this);
    this.gu = gu;
    gu.onUpdate(this, this.onUpdate);
    gu.onFlagChange(this, this.onUpdate);
    this.draw();
  }

  protected onUpdate(): void {
    this.callLater(this, this.redraw);
  }

  /** Where figures are worked on, two taps on the name or the kind open the results in which this one stands. */
  private addFigureEditors(): void {
    const onSecondTap = (target: Sprite, open: () => void) => {
      let last = 0;
      target.on('click', this, () => {
        const now = DateUtil.now();
        if (now - last < SECOND_TAP_MS && 'assets' in figureOf(this.gu.getTemplate())) open();
        last = now;
      });
    };
    onSecondTap(this.showcase.banner, () => GuActivateCmd.start(this.gu.templateId, null, true));
    onSecondTap(this.typeMark, () => {
      const { gu } = this;
      GuStarUpgradeCmd.start({ gu, oldStar: gu.star, newStar: gu.star, boneMode: true });
    });
  }

  private redraw(): void {
    this.showcase.redraw();
    this.draw();
  }

  private switchGu(gu: Gu): void {
    this.setData(gu);
    Dispatcher.dispatch(this, 'E_SWITCH_GU', gu);
  }
}
