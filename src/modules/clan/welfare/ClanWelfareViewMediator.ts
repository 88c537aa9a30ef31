import { AssetsUtil } from '@/media/AssetsUtil';
import { PreLoadObj } from '@/media/PreLoadObj';
import { ClanBuildingMediator } from '../ClanBuildingMediator';

const BACKGROUNDS: Record<number, string> = {
  70010302: 'clan_lottery_bg.jpg',
  70010303: 'clan_skill_bg.jpg',
  70010304: 'clan_boss_bg.jpg',
};

export class ClanWelfareViewMediator extends ClanBuildingMediator {
  override getUIBgUrl(featureId: number): PreLoadObj | null {
    const name = BACKGROUNDS[featureId];
    return name ? PreLoadObj.create(AssetsUtil.getUIBgUrl(name), this.view) : null;
  }
}
