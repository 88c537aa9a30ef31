import { EffectView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { type Button, Dispatcher, Ease, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { drawCentred } from './drawCentred';
import type { FightView } from './FightView';

const AUTO_FIGHT_POINT = 3201;
const SKIP_POINT = 3202;
const TWO_SPEED_LEVEL = 4101;
const TWO_SPEED_VIP = 4102;
const THREE_SPEED_LEVEL = 4103;
const THREE_SPEED_VIP = 4104;

export const LOCAL_SPEED = 'LOCAL_FIGHT_SPEED';
const LOCAL_AUTO = 'LOCAL_FIGHT_AUTO';

const BUTTON = 52;
const BUTTON_STEP = 60;
const BUTTON_RIGHT = 64;
const BUTTON_BOTTOM = 188;
const FADE_MS = 240;
const AUTO_BOTTOM = 190;

const STORY_FIGHT = 1;

type ButtonName = 'speedUpBtn' | 'autoFightBtn' | 'quickEndBtn' | 'giveUpBtn';

const before = (name: string) => `ui/fight/before/${name}.png`;

/** A limit is reached; 0 is none that could be. */
const reached = (limit: number, value: number) => limit > 0 && value >= limit;

/** What the player can press during a fight beside its skills. It stays where it is while the field shakes. */
export class FightControls extends Sprite {
  speedUpBtn: Button | null = null;
  autoFightBtn: Button | null = null;
  quickEndBtn: Button | null = null;
  giveUpBtn: Button | null = null;

  autoFightView: Sprite | null = null;
  private autoFightEffect: EffectView | null = null;

  constructor(private readonly fight: FightView) {
    super();
  }

  checkSpeedUp(): void {
    if (!this.fight.checkSpeedUpEnable()) {
      if (this.speedUpBtn) this.speedUpBtn.visible = false;
      return;
    }
    const skin = this.checkTwoSpeedOpen() ? `button_speed_${this.fight.record.fightSpeed}` : 'button_speed_gray';
    this.showButton('speedUpBtn', skin, 0, this.onSpeedUp);
  }

  onSpeedUp(): void {
    const { record } = this.fight;
    let next = record.fightSpeed + 1;
    if (next === 2 && !this.checkTwoSpeedOpen()) {
      const limits = [TWO_SPEED_LEVEL, TWO_SPEED_VIP].map((id) => ConstantTemplate.getIntValue(id));
      TipsView.showAlert(GameResource.fill('達到{0}級或特權{1}級開放戰鬥加速', ...limits));
      return;
    }
    if ((next === 3 && !this.checkThreeSpeedOpen()) || !FightConstants.getSpeedMap()[next]) next = 1;
    record.fightSpeed = next;
    this.fight.timeline.speed(FightConstants.getSpeedMap()[next]);
    this.checkSpeedUp();
    GameData.setLocalValue(GameData.profile.id + LOCAL_SPEED, next);
  }

  checkTwoSpeedOpen(): boolean {
    return this.isOpenFrom(TWO_SPEED_LEVEL, TWO_SPEED_VIP);
  }

  checkThreeSpeedOpen(): boolean {
    return this.isOpenFrom(THREE_SPEED_LEVEL, THREE_SPEED_VIP);
  }

  checkAutoFight(onlyBtn = false): void {
    const { autoFight } = this.fight.record;
    if (this.checkAutoFightEnable()) {
      const skin = !this.checkAutoFightOpen()
        ? 'btn_manual_fight_gray'
        : autoFight
          ? 'btn_auto_fight'
          : 'btn_manual_fight';
      this.showButton('autoFightBtn', skin, this.placesTaken(1), this.onAutoFight);
    } else if (this.autoFightBtn) this.autoFightBtn.visible = false;
    if (!onlyBtn) this.showAutoFight(autoFight);
  }

  onAutoFight(): void {
    const { record } = this.fight;
    if (!record.autoFight && !this.checkAutoFightOpen()) {
      const point = GameConfig.getPvePointTemplate(ConstantTemplate.getIntValue(AUTO_FIGHT_POINT));
      TipsView.showAlert(GameResource.fill('通關主線據點：{0}後 開放自動戰鬥', point?.name ?? ''));
      return;
    }
    record.autoFight = !record.autoFight;
    for (const view of this.fight.skills.skillViews) view.setAutoFight(record.autoFight);
    this.checkAutoFight();
    this.fight.skills.checkOperator();
    GameData.setLocalValue(GameData.profile.id + LOCAL_AUTO, record.autoFight);
  }

  /** In a recording nobody chooses any more. */
  checkAutoFightEnable(): boolean {
    const { replay, review, attacker } = this.fight.record;
    return !replay && !review && !!attacker.getMajorWarrior();
  }

  checkAutoFightOpen(): boolean {
    return GameData.pveData.isPointPass(ConstantTemplate.getIntValue(AUTO_FIGHT_POINT));
  }

  checkQuickEnd(): void {
    if (!this.checkQuickEndEnable()) {
      if (this.quickEndBtn) this.quickEndBtn.visible = false;
      return;
    }
    const skin = this.checkQuickEndOpen(false) ? 'btn_quick_end_fight' : 'btn_quick_end_fight_gray';
    this.showButton('quickEndBtn', skin, this.placesTaken(2), this.onQuickEnd);
  }

  checkQuickEndEnable(): boolean {
    const { record } = this.fight;
    const { quickEndRound, quickEndEnable } = record.getFightTypeTemplate();
    if (ClientConfig.debugFight || record.replay || record.review) return true;
    if (record.quickEndAble) {
      return record.type !== STORY_FIGHT || GameData.pveData.isPointPass(ConstantTemplate.getIntValue(SKIP_POINT));
    }
    return (quickEndRound > 0 && record.course.round > quickEndRound) || quickEndEnable;
  }

  /** Whether the player may end it early. `alert`: tells him what he lacks. */
  checkQuickEndOpen(alert: boolean): boolean {
    const { replay, endFightReplay } = this.fight.record;
    const { quickEndLevel: level, quickEndVip: vip } = this.fight.record.getFightTypeTemplate();
    const { profile } = GameData;
    if (replay || endFightReplay || ClientConfig.debugFight || (!level && !vip)) return true;
    if (reached(level, profile.level) || reached(vip, profile.vip)) return true;
    if (!alert) return false;
    if (level && vip) TipsView.showAlert(GameResource.fill('達到{0}級或特權{1}級可跳過', level, vip));
    else if (level) TipsView.showAlert(GameResource.fill('達到{0}級可跳過', level));
    else TipsView.showAlert(GameResource.fill('達到特權{0}級可跳過', vip));
    return false;
  }

  onQuickEnd(): void {
    if (this.checkQuickEndOpen(true)) Dispatcher.dispatch(this, 'E_QUICK_END');
  }

  checkGiveUp(): void {
    if (this.fight.checkGiveUpEnable()) {
      this.showButton('giveUpBtn', 'btn_give_up_fight', this.placesTaken(3), this.onGiveUp);
    } else if (this.giveUpBtn) this.giveUpBtn.visible = false;
  }

  onGiveUp(): void {
    Dispatcher.dispatch(this, 'E_GIVE_UP');
  }

  private isOpenFrom(levelId: number, vipId: number): boolean {
    const { level, vip } = GameData.profile;
    return reached(ConstantTemplate.getIntValue(levelId), level) || reached(ConstantTemplate.getIntValue(vipId), vip);
  }

  /** Buttons to the right keep their places even while they are hidden. */
  private placesTaken(count: number): number {
    const enabled = [this.fight.checkSpeedUpEnable(), this.checkAutoFightEnable(), this.checkQuickEndEnable()];
    return enabled.slice(0, count).filter(Boolean).length;
  }

  private showButton(name: ButtonName, skin: string, place: number, onTap: () => void): void {
    const { width, height } = ClientConfig;
    const button = this[name] ?? this.addChild(TextureUtil.createButton(before(skin), '', 28, BUTTON, BUTTON));
    if (!this[name]) button.on('click', this, onTap).name = name;
    this[name] = button;
    button.skin = before(skin);
    button.pos(width - BUTTON_RIGHT - place * BUTTON_STEP, height - BUTTON_BOTTOM);
    button.visible = true;
  }

  private showAutoFight(shows: boolean): void {
    const fade = (to: number) => {
      this.autoFightView!.alpha = 1 - to;
      Tween.to(this.autoFightView!, { alpha: to }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut);
    };
    if (!shows) {
      if (this.autoFightView) fade(0);
      this.autoFightEffect?.recover();
      this.autoFightEffect = null;
      return;
    }
    const { width, height } = ClientConfig;
    this.autoFightView ??= this.fight.infoLayer.addChild(new Sprite());
    const { graphics } = this.autoFightView;
    const url = AssetsUtil.getUIBgUrl('auto_fight_bg.png');
    AssetsUtil.bgPool.putItem(url, this);
    graphics.clear();
    drawCentred(graphics, url, width / 2, height - AUTO_BOTTOM);
    fade(1);
    this.autoFightEffect ??= this.fight.infoLayer.addChild(EffectView.create()).setData('eff_auto_fight', true, true);
    this.autoFightEffect.pos(width / 2, height - AUTO_BOTTOM);
  }
}
