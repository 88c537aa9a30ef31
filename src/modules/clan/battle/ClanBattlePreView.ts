import { CountDownView } from '@/component';
import type { Named } from '@/component/layout';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { ClanBattlePreContext } from '../commands';
import type layout from './ClanBattlePreView.layout';

const PREPARATION = 1;

export interface ClanBattlePreView extends Named<typeof layout> {}

/** The camp in which a clan waits for its next battle. */
export class ClanBattlePreView extends AbstractFullPopup {
  private readonly countDown = new CountDownView();

  constructor(private context: ClanBattlePreContext) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { clan } = GameData.clanData;
    this.timeBox.addChild(this.countDown);
    if (clan) this.ownImg.skin = AssetsUtil.getClanBadgeUrl(clan.badgeId);
    this.ownLabel.text = clan?.name ?? '';
    this.rivalLabel.text = '尚未揭曉';
    this.updateStage(this.context);
  }

  setAreaActivity(activity: AreaActivity | null): void {
    const draw = () => {
      const isPreparing = activity?.isRunning() && activity.stage === PREPARATION;
      this.stageLabel.text = this.context.isNewClan ? '整軍待發' : isPreparing ? '備戰中' : '賽季已結束';
    };
    follow(this, activity, draw);
    draw();
  }

  updateStage(context: ClanBattlePreContext): void {
    this.context = context;
    const { isNewClan, stopTime } = context;
    this.noteLabel.text = stopTime ? (isNewClan ? '可參加下一場盟戰' : '距離開戰') : '暫無盟戰';
    this.countDown.visible = stopTime > 0;
    const style = { colorMap: TextUtil.colorBrightMap, fontSize: 28 };
    this.countDown.setData(stopTime, '<#c>{0}<#n>', GameResource.getFormatTimeDMS, null, null, style);
  }
}
