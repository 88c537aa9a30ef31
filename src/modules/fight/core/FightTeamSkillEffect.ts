import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameApp } from '@/view';
import { drawCentred } from './drawCentred';

const BAND = { url: 'ui/bg/fight_team_band.png', width: 840, height: 420, edge: 6 };
const TILT = 6;
const PORTRAIT = { width: 480, height: 560 };
/** The leader is larger than those beside him. */
const [LEADER, PARTNER] = [0.9, 0.7];
const PARTNER_GAP = 220;

/** In frames. */
const COME = 5;
const GO = 4;
const TITLE_AFTER = 8;
const TITLE_COME = 3;
/** How far people rush in, and how far they drift on each frame while they are looked at. */
const RUSH = 520;
const DRIFT = 1.2;

const share = (passed: number, of: number) => Math.max(0, Math.min(1, passed / of));

/** The picture of a team skill passes over the whole screen: a band with those who strike, then its name. */
export class FightTeamSkillEffect extends Sprite {
  private readonly band = this.addChild(new Sprite());
  private readonly title = this.addChild(new Sprite());
  private readonly people: Sprite[];
  /** 1 when they face right, -1 when left. */
  private readonly facing: number;

  static getResources(skillId: number, casters: readonly FightWarrior[]): string[] {
    const portraits = casters.map(({ bodyAssets }) => AssetsUtil.getBigHeadUrl(bodyAssets));
    return [BAND.url, AssetsUtil.getTeamSkillTitleUrl(skillId), ...portraits];
  }

  static show(casters: readonly FightWarriorView[], skillId: number, duration: number): FightTeamSkillEffect {
    const warriors = casters.flatMap(({ warrior }) => warrior ?? []);
    return GameApp.getInstance().topLayer.addChild(new FightTeamSkillEffect(warriors, skillId, duration));
  }

  private constructor(
    casters: FightWarrior[],
    skillId: number,
    private readonly duration: number,
  ) {
    super();
    const { url, width, height } = BAND;
    this.facing = casters[0]?.side === SIDE_ATTACKER ? -1 : 1;
    this.rotation = TILT * this.facing;
    drawPicture(this.band.graphics, url, -width / 2, -height / 2, width, height);
    this.people = casters.map((caster, i) => this.addPortrait(caster, i ? PARTNER : LEADER));
    drawCentred(this.title.graphics, AssetsUtil.getTeamSkillTitleUrl(skillId));
    this.title.y = height / 2 - 10;
  }

  /** `frame`: from 1. */
  update(frame: number): void {
    const { facing } = this;
    this.pos(ClientConfig.width / 2, ClientConfig.height / 2 - 60);
    const left = share(this.duration - frame, GO);
    this.band.scaleY = Math.sin((Math.PI / 2) * share(frame, COME)) * left;
    this.alpha = left;
    this.people.forEach((person, i) => {
      // Partners stand by turns before and behind the leader.
      const place = Math.ceil(i / 2) * PARTNER_GAP * (i % 2 ? 1 : -1);
      const come = share(frame - 2 - i, COME);
      person.alpha = come;
      person.x = place + facing * ((frame - 1 - this.duration / 2) * DRIFT - RUSH * (1 - come) ** 2);
    });
    const stamped = share(frame - TITLE_AFTER, TITLE_COME);
    this.title.scale(2 - stamped).alpha = stamped;
  }

  /** Stands on the band's lower edge, before those who were there already, so that no weapon of the leader hides a face. */
  private addPortrait({ bodyAssets }: FightWarrior, scale: number): Sprite {
    const person = this.addChildAt(new Sprite(), this.getChildIndex(this.title));
    const { width, height } = PORTRAIT;
    drawPicture(person.graphics, AssetsUtil.getBigHeadUrl(bodyAssets), -width / 2, -height, width, height);
    person.y = BAND.height / 2 - BAND.edge;
    return person.scale(scale * this.facing, scale);
  }
}
