import { BonesEditView, describeForm, FANFARE, ResultPopup, SkillStrip, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { GameResource } from '@/utils/GameResource';
import type { RecruitContext } from '../../commands';

export const ORANGE = 5;
const WIDTH = 640;
/** From the middle of the disc. */
const FEET = 340;
const TERRACE = { x: -360, y: FEET - 400 };

/** Presents a hero who has just joined. */
export class WarriorRecruitView extends ResultPopup {
  private readonly form: WarriorFormState;
  private readonly boneMode: boolean;

  constructor({ warriorId, formId, handler, boneMode }: RecruitContext) {
    const form = GameData.warriorData.formMap[formId || GameConfig.getWarriorTemplate(warriorId)!.initForm];
    // Only the editor's own button ends that mode.
    const edits = boneMode && ClientConfig.isDebugPlatform();
    super({
      frame: 'stage',
      title: '喜得良伴',
      quality: qualityIndex(form.getColor()),
      sound: form.getColor() >= ORANGE ? FANFARE : 0,
      handler,
      ...(edits && { count: 'off', tap: 'none' }),
    });
    this.form = form;
    this.boneMode = edits;
  }

  override createChildren(): void {
    super.createChildren();
    const { form, figure } = this;
    const looks = describeForm(form);
    figure.addChild(new Image(AssetsUtil.getRecruitGroundUrl(looks.color))).pos(TERRACE.x, TERRACE.y);
    const hero = figure.addChild(new ShowcaseFigure()).pos(0, FEET);
    hero.bonesView.offsetType = 'warriorLottery';
    hero.show(looks.figure);
    this.banner.setData(looks);

    const words = new Sprite().size(WIDTH, 44);
    const text = GameResource.fill('<#y>{0}<#n>願與你同行', form.warrior.template.name);
    writeIn(words, text, { on: 'dark', font: 'title', size: 32, align: 'center' });
    const skills = new SkillStrip(WIDTH);
    skills.setData(form.getAllSkillList());
    this.stack(words, skills);

    if (!this.boneMode) return;
    hero.bonesView.editable = true;
    hero.bonesView.editView = this.addChild(new BonesEditView());
    hero.bonesView.checkEditor();
  }
}
