import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, Sprite } from '@/engine';
import type { Updater } from '@/model/meta/Updater';
import { EffectView } from '../clip/EffectView';
import { writeIn } from '../control/writeIn';
import { ListCell } from '../list/ListCell';
import { SkillView } from '../warrior/SkillView';

const [WIDTH, ICON] = [132, 90];
const ICON_X = (WIDTH - ICON) / 2;

/** One of the skills that a chain offers. */
export interface OfferedSkill extends Updater {
  skillId: number;
  isLock: boolean;
  selected: boolean;
  getChain(): { selectSkillId: number };
}

/** Light circles it while its chain waits for a choice. Unless it is locked, a tap raises "E_SELECT" with it. */
export class EquipChainSkillViewSkillItem extends ListCell<OfferedSkill> {
  private readonly circle = this.addChild(EffectView.create()).pos(WIDTH / 2, ICON / 2);
  private readonly skillView = this.addChild(new SkillView()).pos(ICON_X, 0);
  private readonly usedView = this.addChild(new Sprite());
  private readonly nameBox = this.addChild(new Sprite())
    .pos(0, ICON + 6)
    .size(WIDTH, 28);

  constructor() {
    super();
    this.size(WIDTH, ICON + 34);
    this.circle.setData('effect_circle_rotate', true, true, { scale: 0.8 });
    TextureUtil.drawSkin(this.usedView.graphics, 'cellPicked', ICON_X, 0, ICON, ICON);
    this.skillView.mouseEnabled = this.circle.mouseEnabled = false;
    this.on('click', this, this.onTap);
  }

  protected draw(offer: OfferedSkill): void {
    const skill = GameConfig.getSkillTemplate(offer.skillId);
    this.name = `chainSkill${offer.skillId}`;
    this.skillView.dataSource = skill;
    this.usedView.visible = offer.selected;
    this.circle.visible = !offer.isLock && offer.getChain().selectSkillId <= 0;
    const color = offer.selected ? onPaper.good : onPaper.text;
    writeIn(this.nameBox, skill?.name, { size: 21, bold: true, align: 'center', color });
  }

  private onTap(): void {
    if (this.dataSource?.isLock === false) Dispatcher.dispatch(this, 'E_SELECT', this.dataSource);
  }
}
