/*
 * Announces an unlocked team stage on a poster and counts down to its own closing. The context
 * decides whether the fight button or the plain confirmation is seen, and a click anywhere on the
 * view closes it. The fight button gets only its looks here, since its action is attached by the
 * mediator.
 */
import { lightButton, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type { TeamPointActiveContext } from '../commands';
import type layout from './TeamPointActiveView.layout';

const SECONDS = 10;

export interface TeamPointActiveView extends Named<typeof layout> {}

/** A stage has opened. After ten seconds it closes by itself. */
export class TeamPointActiveView extends AbstractPopup {
  override celebrates = true;
  readonly template: TeamPointTemplate;
  private countDown = SECONDS;

  constructor(private readonly context: TeamPointActiveContext) {
    super(true);
    // The context must name a stage that the config knows: createChildren reads the template
    // without checking it.
    this.template = GameConfig.getTeamPointTemplate(context.templateId)!;
  }

  override createChildren(): void {
    super.createChildren();
    const { context, template, poster, posterBox } = this;
    poster.skin = AssetsUtil.getTeamPointBgUrl(template.group);
    posterBox.addChild(
      Sparkles.shop([
        [90, 90],
        [540, 120],
        [320, 60],
        [480, 360],
        [140, 330],
      ]),
    );
    const stage = `[${GameResource.fill('{0}級', template.getPvePointTemplate().level)}-${template.getGroupTemplate()?.name}]`;
    const text = GameResource.fill('恭喜解鎖<#o>{0}<#n>多人合作關卡<br>快召集其他大俠一起挑戰吧！', stage);
    writeIn(this.messageBox, text, { align: 'center', size: 24 });
    this.fightBtn.visible = context.isFight;
    this.okBtn.visible = !context.isFight;
    this.okBtn.on('click', this, this.onClose);
    this.on('click', this, this.onClose);
    lightButton(this.fightBtn);
    DateUtil.onTimer(this, this.onTime);
    // Writes the first number at once, so the box is not empty until the timer first fires.
    this.onTime();
  }

  private onTime(): void {
    // The calls write 10 down to 1, lowering the count after each; the eleventh finds 0, takes the
    // timer off and closes.
    if (this.countDown <= 0) {
      DateUtil.offTimer(this, this.onTime);
      this.onClose();
      return;
    }
    const text = GameResource.fill('點擊任意處關閉（{0}秒）', this.countDown--);
    writeIn(this.timeBox, text, { align: 'center', color: onPaper.soft });
  }
}
