import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Facade } from '@/core/mvc';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { AbstractPopup, AbstractPopupMediator, GameApp } from '@/view';
import type layout from './WarriorFormStoryView.layout';
import { WarriorFormTabView } from './WarriorFormTabView';

class WarriorFormStoryViewMediator extends AbstractPopupMediator<WarriorFormStoryView> {}

export interface WarriorFormStoryView extends Named<typeof layout> {}

/** What people tell of a hero in one of his forms. */
export class WarriorFormStoryView extends AbstractPopup {
  /** It takes the place of the story that is open. */
  static alert(formId: number): void {
    Facade.removeMediatorByType(WarriorFormStoryViewMediator);
    const view = new WarriorFormStoryView(GameData.warriorData.formMap[formId]);
    Facade.registerMediator(new WarriorFormStoryViewMediator(GameApp.getInstance().popupLayer.addChild(view)));
  }

  constructor(private readonly form: WarriorFormState) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { form, storyPanel } = this;
    Object.assign(this.cardBox.addChild(new WarriorFormTabView()), {
      dataSource: form,
      selected: true,
      mouseEnabled: false,
    });
    this.nameLabel.text = form.template.name;
    const story = storyPanel.addChild(TextUtil.createHtmlDivElement(24, true, onPaper.text));
    story.style.width = storyPanel.width;
    story.style.leading = 8;
    story.innerHTML = dialogText(form.getStory());
  }
}
