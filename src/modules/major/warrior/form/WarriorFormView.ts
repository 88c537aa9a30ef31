import { Carousel, describeForm, FormMarks, Showcase, SkillStrip, showRedDot, slotsInRow } from '@/component';
import type { Named } from '@/component/layout';
import { drawFragmentBar } from '@/component/warrior/drawFragmentBar';
import { isSettled } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { AbstractFullPopup } from '@/view';
import { skillsOf } from './formSkills';
import { WarriorFormTabView } from './WarriorFormTabView';
import type layout from './WarriorFormView.layout';

const BAR_WIDTH = 244;
/** The bags of props and of cards, where fragments lie. */
const PACKS = [2, 3];

export interface WarriorFormView extends Named<typeof layout> {}

/** The forms of one hero: their cards in a row, and the one in its centre in full. */
export class WarriorFormView extends AbstractFullPopup {
  readonly carousel = new Carousel<WarriorFormState>({
    width: 720,
    height: 256,
    card: WarriorFormTabView,
    slots: slotsInRow({ x: 360, y: 130 }, WarriorFormTabView.WIDTH, { scales: [1.04, 0.84, 0.66, 0.6], drop: 6 }),
    ring: true,
    swipe: [160, 20],
    arrows: false,
  });
  private readonly showcase = new Showcase<WarriorFormState>({
    // Here the lesser legends have their mark, too.
    describe: (form) => ({ ...describeForm(form), ...(form.template.initGrade < 0 && { legend: 'lesser' }) }),
    scenery: false,
    offsetType: 'warriorForm',
  });
  private readonly marks = new FormMarks();
  private readonly skills = new SkillStrip(636);

  constructor(private readonly target: WarriorFormState) {
    super();
  }

  /** The form in the centre. */
  get currentForm(): WarriorFormState {
    return this.carousel.current!;
  }

  override createChildren(): void {
    super.createChildren();
    const { itemData, warriorData } = GameData;
    this.showBox.addChild(this.showcase);
    this.tabView.addChild(this.carousel).on('CAROUSEL_CHANGE', this, this.showCentre);
    this.markBox.addChild(this.marks);
    this.skillBox.addChild(this.skills);
    for (const data of [warriorData, ...itemData.getItemPacks(PACKS)]) data.onUpdate(this, this.refresh);
    this.setForm(this.target);
  }

  /** Shows the forms of its hero, with this one in the centre. */
  setForm(form: WarriorFormState): void {
    const forms = form.warrior.formList.sort((a, b) => b.templateId - a.templateId);
    this.carousel.setData(forms, forms.indexOf(form));
    follow(this, form.warrior, this.refresh);
    this.showCentre();
  }

  private showCentre(): void {
    const form = this.currentForm;
    follow(this, form, this.draw);
    this.showcase.setData([form]);
    this.skills.fadeIn();
    this.draw();
  }

  private refresh(): void {
    this.carousel.redraw();
    this.draw();
  }

  private draw(): void {
    const { currentForm: form, changeBtn, barView } = this;
    const isUsed = isSettled(form.actived && form.warrior.formId === form.templateId);
    this.showcase.redraw();
    this.marks.setData(form.template);
    this.skills.setData(skillsOf(form));
    barView.graphics.clear();
    if (!form.actived)
      drawFragmentBar(barView.graphics, { x: 0, y: 0, width: BAR_WIDTH }, form.getFragments(), '可啟動');
    if (form.actived) changeBtn.label = isUsed ? '使用中' : '切換';
    else changeBtn.label = form.canActive() ? '啟動' : '獲取';
    changeBtn.disabled = isUsed;
    showRedDot(changeBtn, form.canActive());
  }
}
