import { ConsumeView, ExpBar, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Dispatcher, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type layout from './TalentBottomView.layout';
import { TalentStarItemView } from './TalentStarItemView';
import { nextTalentOf, unmetText } from './talentSteps';

const STARS = 10;

export interface TalentBottomView extends Named<typeof layout> {}

/** The ten stars of a talent level with their bar, costs and buttons. While `auto`, each run of the bar raises "UPGRADE_END". */
export class TalentBottomView extends View {
  /** Its levels are the stars. */
  readonly bar: ExpBar;
  readonly starViewList = Array.from({ length: STARS }, () => new TalentStarItemView());
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap, '', true);
  private warrior: Warrior | null = null;
  private isAuto = false;
  /** A refresh waits for the bar that runs. */
  private expDelay = false;
  /** Whose experience shows, and towards which level. */
  private shown = { warrior: this.warrior, level: 0, stars: 0 };

  constructor() {
    super();
    this.createView('TalentBottomView');
    const need = (star: number) => (star < STARS ? this.starExp : 0);
    this.bar = this.barBg.addChild(new ExpBar({ need, width: this.barBg.width, topText: '經驗已滿' }));
    this.costBox.addChild(this.consumeView).centerX = 0;
    this.starViewList.forEach((star, i) => {
      this.starBox.addChild(star).x = i * star.width;
    });
  }

  get auto(): boolean {
    return this.isAuto;
  }

  set auto(isOn: boolean) {
    this.isAuto = isOn;
    this.drawButtons();
  }

  clearAuto(): void {
    this.auto = false;
  }

  /** Also draws the same hero anew. */
  setWarriorData(warrior: Warrior): void {
    if (warrior !== this.warrior) this.isAuto = false;
    this.warrior = warrior;
    this.drawLevel();
  }

  drawLevel(): void {
    this.refreshExpBar();
    this.drawButtons();
  }

  /** At the top, the last level's own. */
  private get starExp(): number {
    const { warrior } = this;
    if (!warrior) return 0;
    const own = GameConfig.getWarriorTalentTemplate(warrior.getFormTemplate().type, warrior.getTalentLevel());
    return ((warrior.getNextTalentTemplate() ?? own)?.exp ?? 0) / STARS;
  }

  private refreshExpBar(): void {
    const { warrior, bar, shown, starExp } = this;
    if (!warrior) return;
    const level = warrior.getTalentLevel();
    const goesOn = warrior === shown.warrior && level === shown.level;
    this.expDelay = goesOn && bar.isRunning;
    if (this.expDelay) return;

    const stars = starExp ? Math.min(STARS, Math.floor(warrior.talentExp / starExp)) : 0;
    if (stars === STARS) this.clearAuto();
    this.drawStars(stars, goesOn && stars > shown.stars);
    this.shown = { warrior, level, stars };
    // Another hero or level: the bar slides from where it stands, and not through all stars between.
    if (!goesOn) bar.show(stars, bar.level === STARS ? starExp : Math.min(bar.exp, starExp));
    bar.runTo(stars, warrior.talentExp - stars * starExp, () => this.onBarEnd());
  }

  private onBarEnd(): void {
    if (this.expDelay) this.refreshExpBar();
    else if (this.isAuto) Dispatcher.dispatch(this, 'UPGRADE_END');
  }

  private drawStars(stars: number, isNew: boolean): void {
    this.starViewList.forEach((star, i) => {
      star.drawStar(i < stars);
    });
    const last = this.starViewList[stars - 1];
    if (isNew)
      TipsView.showEffect('strengthen_succ', this.starBox, last.x + last.width / 2, last.height / 2, { scale: 0.6 });
  }

  private drawButtons(): void {
    const { warrior, isAuto, upstarBtn, autoBtn, activeBtn, upgradeBtn } = this;
    if (!warrior) return;
    const isLent = warrior.troughPosId > 0;
    const next = isLent ? null : warrior.getNextTalentTemplate();
    const talent = nextTalentOf(warrior);
    const isFull = !!next && warrior.talentExp >= next.exp;
    const gathers = !!next && !isFull;
    upstarBtn.visible = gathers;
    autoBtn.visible = gathers && !isAuto;
    this.stopBtn.visible = gathers && isAuto;
    activeBtn.visible = isFull && !talent?.getLevel();
    upgradeBtn.visible = isFull && !activeBtn.visible;
    this.consumeView.setData(next && (isFull ? next.consumeList : next.consumes));
    this.noteLabel.text = next ? '' : isLent ? '夥伴在共鳴槽位中，無法提升天賦' : '天賦已滿級';

    const canGather = gathers && !warrior.noPosAndLevel() && GameUtil.checkItemConsumeList(next.consumes);
    for (const button of [upstarBtn, autoBtn]) showRedDot(button, canGather);
    for (const button of [activeBtn, upgradeBtn]) showRedDot(button, warrior.showsFlag(Warrior.FLAG_TALENT_UPGRADE));
    writeIn(this.titleBox, this.titleOf(warrior), { align: 'center', size: 24 });
  }

  private titleOf(warrior: Warrior): string {
    const level = warrior.getTalentLevel();
    const talent = nextTalentOf(warrior);
    if (warrior.troughPosId > 0) return `共鳴臺賦予的天賦：<#c>${level}級<#n>`;
    if (!talent) return `天賦<#c>${level}級<#n>`;
    const unmet = unmetText(warrior);
    const gain = `${talent.getLevel() ? '提升' : '啟動'}<#c>${talent.getTemplate().name}<#n>`;
    return `天賦升至<#c>${level + 1}級<#n>可${gain}${unmet && `<#r>（${unmet}）<#n>`}`;
  }
}
