import { CommonRuleView, TipsView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import type { CareerPhotoView } from './CareerPhotoView';
import type { CareerKind } from './careerLook';

export class CareerPhotoViewMediator extends AbstractPopupMediator<CareerPhotoView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_PHOTO_CLICK', this, this.onPhoto);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(view.look.rule));
  }

  override listNotify(): void {
    super.listNotify();
    for (const name of this.view.look.album.updates) {
      this.onNotify(name, ({ data }) => this.view.updateRecord(data as number));
    }
    this.onNotify('CAREER_RECORD_REFRESH', () => this.view.checkPanelY());
  }

  private onPhoto(kind: CareerKind): void {
    const { album, info, service } = this.view.look;
    const { activated, counts } = info();
    if (activated.includes(kind.id)) album.open(kind);
    else if (counts[kind.id] > 0) album.activate(this.getService(service), kind);
    else TipsView.showAlert(album.unknown);
  }
}
