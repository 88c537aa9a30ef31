import type { ButtonTabData } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { DecorateChangeCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { AvatarBoxView } from './AvatarBoxView';
import { AvatarBoxViewMediator } from './AvatarBoxViewMediator';
import { AvatarView } from './AvatarView';
import { AvatarViewMediator } from './AvatarViewMediator';
import type { DecorateChangeView } from './DecorateChangeView';

const DECORATION = 319;

declare module '@/core/mvc' {
  interface Notifications {
    /** Whether the settings show. */
    SETTING_AVATARBOX_VIEW: boolean;
    SETTING_ITEM_PATH: undefined;
  }
}

export class DecorateChangeViewMediator extends AbstractPopupMediator<DecorateChangeView, DecorateChangeCmd> {
  override closeOtherPopup = false;
  private page: AbstractPopupMediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<Feature>) => this.select(data));
    this.notify('SETTING_AVATARBOX_VIEW', false);
    this.select(GameData.featureData.getFeature(this.command.context.featureId));
  }

  override listNotify(): void {
    super.listNotify();
    // The player follows the way to something that he lacks: the settings behind this screen are in his way, too.
    this.onNotify('ITEM_PATH', () => this.notify('SETTING_ITEM_PATH'));
    this.onNotify('SETTING_ITEM_PATH', () => this.closeHandler());
  }

  override onRemove(): void {
    if (this.page) this.removeMediator(this.page);
    this.notify('SETTING_AVATARBOX_VIEW', true);
    super.onRemove();
  }

  private select(feature: Feature): void {
    this.view.setFeature(feature);
    this.openView(feature.id);
  }

  /** The page of the feature. What was asked for is selected on the first one only. */
  private openView(featureId: number): void {
    const { context } = this.command;
    const item = GameConfig.getItemTemplate(context.assets);
    const assets = item?.category === DECORATION && item.target ? item.target : context.assets;
    context.assets = 0;
    if (this.page) this.removeMediator(this.page);
    this.page = null;
    const { infoView } = this.view;
    const { avatar, avatarBox } = GameData.profile;
    if (featureId === FeatureId.AVATAR_FRAMES) {
      this.page = new AvatarBoxViewMediator(infoView.addChild(new AvatarBoxView(assets || avatarBox)));
    } else if (featureId === FeatureId.AVATARS) {
      this.page = new AvatarViewMediator(infoView.addChild(new AvatarView(assets || avatar)));
    }
    if (this.page) this.registerMediator(this.page);
  }
}
