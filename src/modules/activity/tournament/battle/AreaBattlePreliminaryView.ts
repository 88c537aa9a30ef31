import { CdContext, CdView, ListEntrance, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { BattlePreAwardTemplate } from '@/conf/tournament/BattlePreAwardTemplate';
import { drawRichText, measureRichText, Rect, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import type { ChallengeMember } from '@/model/meta/tournament/BattleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { AreaBattlePlayerItemView } from './AreaBattlePlayerItemView';
import type layout from './AreaBattlePreliminaryView.layout';

const CHALLENGE_ITEM = 10300011;
const PRELIMINARY_MS = 432_000_000;
const LINE: TextStyle = { font: 'body', size: 22, color: onDark.text, valign: 'middle' };
const LINE_HEIGHT = 34;
const TIP_PADDING = 33;
const GAP = 10;

export interface AreaBattlePreliminaryView extends Named<typeof layout> {}

/** The first five days: three opponents to choose from, and how far the player has come. */
export class AreaBattlePreliminaryView extends AbstractFullPopup {
  private readonly cdView = new CdView();
  private entrance!: ListEntrance;
  private members: ChallengeMember[] = [];
  /** What the lines say. Most seconds change nothing in them. */
  private written = '';

  override createChildren(): void {
    super.createChildren();
    const { playerList, cdView, addBtn } = this;
    playerList.itemRender = AreaBattlePlayerItemView;
    this.entrance = new ListEntrance(playerList, 'slide');
    addBtn.hitArea = new Rect(-GAP, -GAP, addBtn.width + 2 * GAP, addBtn.height + 2 * GAP);
    const cd = GameData.profile.getCd(CounterId.AREA_BATTLE);
    const look = { fontColor: onDark.text, cdFontColor: onDark.number, showMax: false };
    const item = { itemTemplateId: CHALLENGE_ITEM, iconTex: UIUtil.getSmallItemUrl(CHALLENGE_ITEM) };
    cdView.setContext(new CdContext({ cd, desc: '挑戰次數：', ...item, ...look }));
    this.cdBg.addChild(cdView);
    for (const id of [CounterId.AREA_BATTLE, CounterId.AREA_BATTLE_REFRESHES])
      GameData.profile.getCd(id).onUpdate(this, this.challengeInfo);
    GameData.itemData.getDefaultItem(JADE).onUpdate(this, this.challengeInfo);
    follow(this, GameData.battleData, this.draw);
    this.timerLoop(1000, this, this.onTime);
    this.drawTip();
  }

  override layout(): void {
    super.layout();
    this.draw();
  }

  draw(): void {
    this.challengeInfo();
    this.refreshPlayer();
    this.myInfo();
  }

  refreshAwardRed(): void {
    showRedDot(this.scoreBtn, GameData.battleData.redAwardTip, 74, 10);
  }

  onTime(): void {
    if (this.isSeen) this.myInfo();
  }

  private drawTip(): void {
    const { graphics, width, height } = this.tipBox;
    const tip = TextUtil.parse('挑戰<#o>品質越高<#n>的對手，積分<#o>倍率越高<#n>');
    const tipWidth = measureRichText(tip, LINE).width + 2 * TIP_PADDING;
    TextureUtil.drawSkin(graphics, 'toast', (width - tipWidth) / 2, 0, tipWidth, height);
    drawRichText(graphics, tip, width / 2, height / 2, { ...LINE, align: 'center' });
  }

  private challengeInfo(): void {
    const isFree = GameData.profile.getCd(CounterId.AREA_BATTLE_REFRESHES).getValue() > 0;
    const price = FormulaUtil.evalBattleRefreshChallengeList();
    const color = GameData.itemData.checkItemIsEnough(JADE, price) ? onDark.good : onDark.bad;
    const cost = `消耗 ${TextUtil.getSmallPriceText(price, JADE, color)}`;
    writeIn(this.cdBox, isFree ? '<#g>首次免費<#n>' : cost, { on: 'dark', align: 'right' });
    this.cdBox.visible = this.refreshBtn.visible = GameData.battleData.areChallengesOn;
    this.addBtn.x = this.cdBg.x + this.cdView.width + GAP;
    this.refreshAwardRed();
  }

  /** Only others come in anew. */
  private refreshPlayer(): void {
    const { challengeMemberList } = GameData.battleData;
    if (challengeMemberList === this.members) return;
    this.members = challengeMemberList;
    this.playerList.array = challengeMemberList;
    this.entrance.replay();
  }

  private myInfo(): void {
    const { battleData } = GameData;
    const { myBattlePreRank, myBattlePreScore } = battleData;
    const launchTime = GameData.areaActivityData.getAreaActivity(AreaActivityId.AREA_BATTLE)?.launchTime ?? 0;
    const end = launchTime + PRELIMINARY_MS;
    const [from, to] = [launchTime, end - 1].map((time) => DateUtil.format(time, '{YYYY}.{MM}.{DD}'));
    const rest = GameResource.getRemainTime(end - DateUtil.now());
    const lines = [
      GameResource.fill('我的排名：<#g>{0}<#n>', myBattlePreRank || '未上榜'),
      GameResource.fill('我的積分：<#ff9c27>{0}<#n>', myBattlePreScore),
      '大會賽制：積分排名<#g>前32名<#n>可進入決賽',
      GameResource.fill('初賽時間：{0}-{1}<#g>（{2}）<#n>', from, to, rest),
    ];
    const missing = battleData.getNextAwardScore() - myBattlePreScore;
    const hint = missing > 0 ? GameResource.fill('還需<#g>{0}積分<#n><br>可領取', missing) : '積分獎勵';
    const written = [...lines, hint].join();
    if (written === this.written) return;
    this.written = written;
    const { graphics } = this.infoBox;
    graphics.clear();
    for (const [i, line] of lines.entries()) {
      drawRichText(graphics, TextUtil.parse(line), 0, (i + 0.5) * LINE_HEIGHT, LINE);
    }
    writeIn(this.scoreHint, hint, { on: 'dark', size: 20, align: 'center' });
    this.scoreBar.value = Math.min(1, myBattlePreScore / (BattlePreAwardTemplate.getMaxScore() || 1));
  }
}
