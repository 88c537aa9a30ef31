import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { Rect, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { follow } from '@/model/meta/Updater';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { dialogText } from '../dialog/dialogText';
import { describeForm } from '../growth/describeForm';
import { qualityIndex } from '../growth/qualityIndex';
import { Showcase } from '../growth/Showcase';
import { FormMarks } from './FormMarks';
import type layout from './FormSheet.layout';
import { SkillStrip } from './SkillStrip';

/** The picture keeps out of the frame's bitten corners. */
const INSET = 9;

export interface FormSheet extends Named<typeof layout> {}

/** Introduces a form on paper: its figure in the frame of its quality, its skills and its story. */
export class FormSheet extends View {
  private readonly showcase: Showcase<WarriorFormState>;
  private readonly marks = new FormMarks();
  private readonly skills: SkillStrip;
  private readonly story = TextUtil.createHtmlDivElement(22, true, onPaper.text);

  constructor() {
    super();
    this.createView('FormSheet');
    const { showBox, skillBox, storyPanel, story } = this;
    const [width, height] = [showBox.width - 2 * INSET, showBox.height - 2 * INSET];
    this.showcase = showBox.addChild(new Showcase({ describe: describeForm, width, height })).pos(INSET, INSET);
    this.showcase.scrollRect = new Rect(0, 0, width, height);
    this.markBox.addChild(this.marks);
    this.skills = skillBox.addChild(new SkillStrip(skillBox.width));
    story.style.width = storyPanel.width;
    story.style.leading = 6;
    storyPanel.addChild(story);
  }

  setData(form: WarriorFormState): void {
    follow(this, form, this.draw);
    this.showcase.setData([form]);
    this.draw();
  }

  private draw(): void {
    const form = this.showcase.current!;
    this.showcase.redraw();
    this.frame.skin = skinUrl(`cardFrame${qualityIndex(form.getColor())}` as SkinName);
    this.marks.setData(form.template);
    this.skills.setData(form.getAllSkillList());
    this.story.innerHTML = dialogText(form.getStory());
  }
}
