import { type CardFace, HeroCard } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

/** A form's card in the carousel. All but the one in the centre lie in the shade. */
export class WarriorFormTabView extends HeroCard<WarriorFormState> {
  static readonly WIDTH = 164;
  private readonly shade = this.addLayer(55);

  constructor() {
    super(WarriorFormTabView.WIDTH, 216);
    TextureUtil.drawSkin(this.shade.graphics, 'wareCover', 0, 0, this.width, this.height);
    this.shade.alpha = 0.6;
  }

  set selected(on: boolean) {
    this.shade.visible = !on;
  }

  protected describe(form: WarriorFormState): CardFace {
    const { name, actualAssets } = form.template;
    return {
      form,
      picture: AssetsUtil.getWarriorFormCard(actualAssets),
      name: form.isFirst() ? '初始' : name.slice(name.indexOf('·') + 1),
      isOwned: form.actived || form.canActive(),
      hasRedDot: form.canActive(),
    };
  }

  protected drawMore(form: WarriorFormState): void {
    this.name = `form${form.templateId}`;
    this.drawStars(form);
    if (form.warrior.formId === form.templateId) this.drawTag('使用中');
    else if (!form.actived && !form.canActive()) this.drawTag('未啟動', ink[500]);
  }
}
