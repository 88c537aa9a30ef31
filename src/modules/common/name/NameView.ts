import { confirmBy, keepDraft, RoleBonesView, Sparkles, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopup } from '@/view';
import type layout from './NameView.layout';

const PROTAGONIST = 101;
/** The figure's middle, and where the paper ends it. His sword is as far to the left as the stage allows. */
const ROLE_X = 196;
const ROLE_Y = 376;
const ROLE_SCALE = 0.9;
const ROLE_BOTTOM = 748;

const TITLE_LIGHTS = { y: -8, width: 300, height: 86, number: 17 };

export interface NameView extends Named<typeof layout> {}

/** A new player names his role. */
export class NameView extends AbstractPopup {
  override closeAnyWhere = false;

  /** The game begins with it. */
  protected override get needsPictures(): boolean {
    return true;
  }

  override createChildren(): void {
    super.createChildren();
    this.nameInput.editable = !ClientConfig.banInput;
    keepDraft(this.nameInput, () => 'role');
    confirmBy(this.okBtn, this.nameInput);
    this.showRole();
    const pictures = ['ui/customother/star.png', ...Sparkles.LIGHTS];
    this.titleBox.addChild(
      new Sparkles([{ ...Sparkles.LIGHTEN, points: TITLE_LIGHTS, pictures, count: 3, period: 1300, wink: 800 }]),
    );
    TitleSweep.over(this.titleLabel, seal[300]);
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
    role.pos(ROLE_X, ROLE_Y).scale(ROLE_SCALE);
    const half = new Sprite();
    half.graphics.drawRect(-roleArea.x, 0, ClientConfig.width / 2, ROLE_BOTTOM, '#000000');
    roleArea.mask = half;
  }
}
