import { Stamp, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { RecordRow } from '@/component/list/RecordCell';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GuData } from '@/model/meta/gu/GuData';
import type { GuRumor } from '@/model/meta/gu/GuRumor';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import type layout from './GuRumorViewItem.layout';

export interface GuRumorViewItem extends Named<typeof layout> {}

/** A rumour. Where a hidden one is shows only once the player has found it, or somebody has told him. */
export class GuRumorViewItem extends RecordRow<GuRumor, GuRumor, 'path' | 'help' | 'share'> {
  protected override readonly events = { path: 'E_PATH', help: 'E_HELP', share: 'E_SHARE' };
  private readonly stamp = new Stamp();
  private readonly tooltip: TooltipProxy;

  constructor() {
    super();
    this.createView('GuRumorViewItem');
    const { stateBox, stamp } = this;
    stateBox.addChild(stamp).pos(stateBox.width / 2, stateBox.height / 2);
    stateBox.mouseEnabled = false;
    this.tooltip = new TooltipProxy(this.recordBox);
    this.pathBtn.on('click', this, this.onPath);
    this.helpBtn.on('click', this, this.onHelp);
    this.shareBtn.on('click', null, () => this.raise('share'));
  }

  protected describe(rumor: GuRumor): GuRumor {
    return rumor;
  }

  protected override reset(): void {
    this.stamp.reset();
    DateUtil.offTimer(this, this.countDown);
  }

  protected draw(rumor: GuRumor): void {
    const { name, color, desc, hide, assetsId } = rumor.getTemplate();
    const teller = GameData.guData.guRumorUnlockMap[rumor.id];
    const isKnown = !hide || rumor.isFind() || !!teller;
    this.figureView.skin = AssetsUtil.getGuMuSoulUrl(assetsId);
    this.figureView.alpha = isKnown ? 1 : 0.35;
    writeIn(this.nameBox, `${hide ? '隱藏·' : ''}${name}`, {
      font: 'title',
      size: 27,
      color: GameConfig.getColorTemplate(color)?.brightHexColor,
    });
    writeIn(this.descBox, desc, { size: 20, wraps: true });
    writeIn(this.recordBox, this.tellPlace(rumor, isKnown, teller), { size: 20, color: onPaper.soft });
    this.tooltip.toolTipData = hide ? GameResource.fill('已有{0}位槎友找到她', rumor.logProfileIds.length) : desc;
    this.stamp.show(rumor.finish ? '已完成' : '');
    this.pathBtn.visible = !rumor.finish && isKnown;
    this.helpBtn.visible = !rumor.finish && !isKnown;
    this.shareBtn.visible = !rumor.finish && isKnown;
    if (rumor.finish) DateUtil.offTimer(this, this.countDown);
    else DateUtil.onTimer(this, this.countDown);
    this.countDown();
  }

  private tellPlace({ scene, logProfileIds }: GuRumor, isKnown: boolean, teller = ''): string {
    const place = GameConfig.getPveSceneTemplate(scene)?.name ?? '';
    if (!isKnown) return GameResource.fill('找到她的槎友：<#o>{0}<#n>', logProfileIds.length);
    if (!teller) return GameResource.fill('地點：<#g>{0}<#n>', place);
    return GameResource.fill('<#o>{0}<#n>分享：<#g>{1}<#n>', TextUtil.escape(teller), place);
  }

  /** Between two calls for help the button counts. */
  private countDown(): void {
    const { guData } = GameData;
    const canAsk = guData.canSeekHelp();
    const rest = guData.guRumorLastSeekHelpTime + GuData.HELP_PAUSE - DateUtil.now();
    this.helpBtn.disabled = !canAsk;
    this.helpBtn.label = canAsk ? '求助' : DateUtil.formatTime(rest, '{mm}:{ss}');
  }

  private onPath(): void {
    if (GameData.profile.getCd(CounterId.GU_RUMOR_SCROLLS).getValue() > 0) this.raise('path');
    else TipsView.showAlert('今日傳聞次數已用盡');
  }

  private onHelp(): void {
    const rumor = this.data;
    if (!rumor?.getTemplate().hide) return;
    if (!rumor.logProfileIds.length) TipsView.showAlert('目前還無人獲得此傳聞的消息');
    else if (GameData.guData.canSeekHelp()) this.raise('help');
  }
}
