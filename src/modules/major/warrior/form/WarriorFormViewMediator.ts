import { CommonRuleView } from '@/core/ui';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractFullPopupMediator } from '@/view';
import type { WarriorFormCmd } from '../../commands';
import { WarriorFormStoryView } from './WarriorFormStoryView';
import type { WarriorFormView } from './WarriorFormView';

const RULE = 4001;

export class WarriorFormViewMediator extends AbstractFullPopupMediator<WarriorFormView, WarriorFormCmd> {
  override closeWhenFullPopup = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.changeBtn.on('click', this, this.takeForm);
    view.infoBtn.on('click', this, () => WarriorFormStoryView.alert(view.currentForm.templateId));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override onStartAgain(form: WarriorFormState): void {
    this.view.setForm(form);
  }

  private takeForm(): void {
    const { actived, templateId } = this.view.currentForm;
    const service = this.getService(WarriorService);
    if (actived) service.changeForm(templateId);
    else service.activeForm(templateId);
  }
}
