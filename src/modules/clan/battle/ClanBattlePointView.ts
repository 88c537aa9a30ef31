import { dressTitle, RoleView, WarriorView_88_80 } from '@/component';
import type { Named } from '@/component/layout';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { HBox } from '@/engine';
import type { ClanBattlePoint } from '@/model/meta/clan/ClanBattlePoint';
import { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import { ClanBattleButton } from './ClanBattleButton';
import type layout from './ClanBattlePointView.layout';
import { drawStars } from './drawStars';

const REST = 6403;
const FIGURE = 1.1;
const OWN_HEIGHT = 630;

export interface ClanBattlePointView extends Named<typeof layout> {}

/** Who defends a point, and how the player may attack him. */
export class ClanBattlePointView extends AbstractPopup {
  readonly attackTypeBtn = new ClanBattleButton();
  readonly assistTypeBtn = new ClanBattleButton();
  selectAssist = false;
  private readonly heroes = Object.assign(new HBox(), { space: 14, centerX: 0 });

  constructor(readonly point: ClanBattlePoint) {
    super(true);
  }

  /** How long the player still rests after a lost attack, ms. */
  get restTime(): number {
    const lost = GameData.clanData.clanBattleInfo?.clanBattleLoseTime ?? 0;
    return Math.max(0, lost + ConstantTemplate.getNumberValue(REST) * SECOND - DateUtil.now());
  }

  override createChildren(): void {
    super.createChildren();
    const { point, attackTypeBtn, assistTypeBtn } = this;
    const { defendName, defendLevel, defendFc, defendAssets, defendList } = point;
    const { starNum = 0, assistStar = 0 } = point.getTemplate() ?? {};
    dressTitle(this, defendName);
    this.levelLabel.text = GameResource.fill('等級：{0}', defendLevel);
    this.fcLabel.text = GameResource.fill('戰力：{0}', GameResource.getLongNumber(defendFc));
    const figure = this.figureBox.addChild(new RoleView());
    figure.showName = false;
    figure.setScale(FIGURE);
    figure.setData(Object.assign(new RoleData(), { bodyAssets: defendAssets }), true);
    this.heroBox.addChild(this.heroes);
    for (const record of defendList) {
      const hero = new FightWarrior();
      hero.setData(record);
      this.heroes.addChild(new WarriorView_88_80()).dataSource = hero;
    }
    this.heroes.refresh();
    this.typeBox.addChildren(attackTypeBtn, assistTypeBtn);
    assistTypeBtn.x = 600 - assistTypeBtn.width;
    attackTypeBtn.dataSource = { assist: false, fullStar: starNum, star: starNum };
    assistTypeBtn.dataSource = { assist: true, fullStar: starNum, star: assistStar };
    this.attackBox.visible = this.attackBtn.visible = !point.isMyClan();
    this.ownNote.visible = point.isMyClan();
    if (point.isMyClan()) this.showOwn();
    this.select(false);
    follow(this, point, this.drawStar);
    this.drawStar();
    this.timerLoop(SECOND, this, this.drawRest);
    GameData.profile.getCd(CounterId.CLAN_BATTLE).onUpdate(this, this.drawRest);
    this.drawRest();
  }

  select(assist: boolean): void {
    this.selectAssist = assist;
    for (const button of [this.attackTypeBtn, this.assistTypeBtn]) button.select(assist);
  }

  /** Nobody attacks his own clan. */
  private showOwn(): void {
    const { infoBtn, ownNote } = this;
    this.height = OWN_HEIGHT;
    infoBtn.pos((this.width - infoBtn.width) / 2, OWN_HEIGHT - 110);
    ownNote.y = OWN_HEIGHT - 164;
  }

  private drawStar(): void {
    const { graphics } = this.starView;
    graphics.clear();
    drawStars(graphics, 0, 0, this.point.star, this.point.getTemplate()?.starNum ?? 0, 36);
  }

  private drawRest(): void {
    const { restTime, attackBtn } = this;
    attackBtn.label = restTime ? GameResource.fill('休整 {0}', Math.ceil(restTime / SECOND)) : '進攻';
    attackBtn.gray = restTime > 0;
    this.cdLabel.text = GameResource.fill(
      '剩餘進攻次數：{0}',
      GameData.profile.getCd(CounterId.CLAN_BATTLE).getValue(),
    );
  }
}
