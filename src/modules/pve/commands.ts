import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { SmallGameTemplate } from '@/conf/mini/mini';
import type { PveSurpriseTemplate } from '@/conf/pve/pve';
import { Command, Facade } from '@/core/mvc';
import { type Callback, runCallback, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type { Maze } from '@/model/meta/maze/Maze';
import type { MazeResult } from '@/model/meta/maze/MazeData';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import type { MazeWarrior } from '@/model/meta/maze/MazeWarrior';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { DramaContext } from '@/model/meta/pve/DramaContext';
import type { PvePlace } from '@/model/meta/pve/PvePlace';
import type { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import type { XuyuMirageEvent } from '@/model/meta/trial/XuyuMirageEvent';
import type { YamaTier } from '@/model/meta/trial/YamaTier';
import { DialogueCmd } from '@/modules/common/commands';

export interface MazeNextLevelContext {
  /** Goes on. False: the prompt stays. */
  yesHandler: () => boolean | undefined;
  /** In place of the usual question. */
  text?: string;
}

/** Screens of the scenes, the maze, the trials and the small games. */
abstract class PveCommand<C = undefined> extends Command<C> {
  static override readonly module = 'pve';
}

export class DramaCmd extends PveCommand<DramaContext> {
  /** The story goes on with the words alone. */
  override notOpened() {
    const context = this.context;
    const { dialogues, actionList } = context.template!;
    const all = [...dialogues, ...actionList.flatMap((action) => action.dialogues ?? [])];
    const end = ({ actionMap, params }: DialogueContext) => {
      if (actionMap) context.dialogueAction = { ...context.dialogueAction, ...actionMap };
      if (params?.type === 'accept') context.acceptQuestsList = [...context.acceptQuestsList, Number(params.value)];
      runCallback(context.handler);
    };
    DialogueCmd.start(DialogueContext.create(all, end, { showSkip: true }));
  }
}
/** The guest who is to get one. */
export class FestivalDumplingSelectCmd extends PveCommand<number> {
  override notOpened() {
    Facade.notify('DUMPLING_SEND_VIEW_CLOSE');
  }
}
/** The map of all mazes. */
export class MazeFeatureListCmd extends PveCommand {}
export class MazeEntryCmd extends PveCommand<Maze> {}
/** The level in which the player stands. */
export class MazeSceneCmd extends PveCommand {
  override readonly isVital = true;

  override initRes() {
    const grounds = GameData.mazeData.sceneList.map(({ template }) => template.map);
    return grounds.flatMap((map) => [AssetsUtil.getMapInfoUrl(map), AssetsUtil.getMapThumbUrl(map)]);
  }

  override screenLoading() {
    return true;
  }
}
/** The map of the level. */
export class MazeSceneNavigateCmd extends PveCommand {}
/** The targets of the level. True: the name of the level shows again when it closes. */
export class MazeQuestsCmd extends PveCommand<boolean> {}
/** What the run has brought, and the blessings among it. */
export class MazeBagCmd extends PveCommand {}
export class MazeBuffCmd extends PveCommand {}
/** Heals the heroes, with this drug if they are to choose none. */
export class MazeCureCmd extends PveCommand<Item | MazeWarrior | null> {}
/** The trader at that point. */
export class MazeShopCmd extends PveCommand<number> {}
export interface MazeAltarContext {
  mazePointId: number;
  /** The blessings that it offers. */
  buffList: readonly number[];
}
export class MazeAltarCmd extends PveCommand<MazeAltarContext> {
  override notOpened() {
    Facade.notify('UNLOCK_MAZE');
  }
}
/** A picture to put together before something opens. */
export class PuzzleContext {
  /** `callback` is run once with whether it was solved. `gate`: what the puzzle keeps shut. */
  constructor(
    readonly puzzleTemplateId: number,
    readonly title: string,
    readonly callback: Callback,
    readonly gate: MazePoint | null = null,
  ) {}
}
export class PuzzleCmd extends PveCommand<PuzzleContext> {
  override notOpened() {
    runCallback(this.context.callback, false);
  }
}
/** A figure to draw in one stroke. `callback` is run once with whether it was done. */
export class OneTouchContext {
  /** Without a title the screen has its own. */
  constructor(
    readonly oneTouchTemplateId: number,
    readonly title: string,
    readonly callback: Callback,
  ) {}
}
export class OneTouchCmd extends PveCommand<OneTouchContext> {
  override notOpened() {
    runCallback(this.context.callback, false);
  }
}
export class MazeNextLevelCmd extends PveCommand<MazeNextLevelContext> {}
/** How a run has ended. */
export class MazeResultCmd extends PveCommand<MazeResult & { lastType: number }> {}
/** A further difficulty of a maze is open. */
export class MazePassCmd extends PveCommand<Maze> {}
export class NotWhiteCmd extends PveCommand<SmallGameTemplate> {}
/** A scene with fog is known whole now. */
export class PveClearanceCmd extends PveCommand {
  override initRes() {
    return [AssetsUtil.getUIBgUrl('pve_clearance_bg'), AssetsUtil.getImageText('pve_clearance_title')];
  }
}

export abstract class SceneCommand extends PveCommand<PveSceneContext> {
  override readonly isVital = true;

  override initRes() {
    return GameData.pveData.currScene?.groundUrls ?? [];
  }

  override screenLoading() {
    return true;
  }
}
/** The scene that the player has entered. */
export class PveSceneCmd extends SceneCommand {}
/** The same, for idling. */
export class PveHangUpSceneCmd extends SceneCommand {}
export class PveHangUpAwardCmd extends PveCommand {}
export class PveHangUpChangeSceneCmd extends PveCommand {}
/** What passing each scene brings. */
export class PveSceneAwardCmd extends PveCommand {}

export interface PveBreakStoneContext {
  mapView: Sprite;
  /** The statue. */
  pointId: number;
}
export class PveSceneBreakStoneCmd extends PveCommand<PveBreakStoneContext> {
  override notOpened() {
    Facade.notify('PVE_SCENE_ROLE_UNLOCK');
  }
}
export class PveSurpriseReadCmd extends PveCommand<PveSurpriseTemplate> {}
/** The map of the whole scene. */
export class PveSceneNavigateCmd extends PveCommand {}

/** The name of the world map's ground. */
export const WORLD_MAP = 'pveworld';

/** The map on which the player walks from place to place. */
export class WorldCmd extends PveCommand {
  override initRes() {
    return [AssetsUtil.getMapInfoUrl(WORLD_MAP), AssetsUtil.getMapThumbUrl(WORLD_MAP)];
  }

  /** Whoever is on his way goes on without it. */
  override notOpened() {
    Facade.notify('WORLD_NOT_OPENED');
  }
}

/** The places of the world with their scenes. Without a context: the place where the player is. */
export class PvePlaceCmd extends PveCommand<PvePlace | null> {}

/** A small game before the login. Whoever skips or closes it goes on to the server. */
export abstract class PreLoginGameCmd extends PveCommand<number> {
  goOn: Callback = null;

  override take(level: number, goOn: Callback = null) {
    this.context = level;
    this.goOn = goOn;
  }

  override notOpened() {
    this.skip();
  }

  /** The login goes on, once. */
  skip() {
    if (!ClientConfig.skipSmallGame) runCallback(this.goOn);
  }
}
export class PreAirWarCmd extends PreLoginGameCmd {}
export class PreNotWhiteCmd extends PreLoginGameCmd {}
export class PreOneTouchCmd extends PreLoginGameCmd {}
export class PrePuzzleCmd extends PreLoginGameCmd {}
export class RemoveFloorCmd extends PreLoginGameCmd {}

/** The festival's air war, from one of its points on. */
export class AirWarCmd extends PveCommand<number> {}

/** The map of the trials, on one of its pages. */
export class TrialCmd extends PveCommand<Feature> {}

/** The achievements of a maze, by its id. */
export class MazeAchieveCmd extends PveCommand<number> {}
/** Who has finished a difficulty of a maze first. */
export class MazeRankCmd extends PveCommand<{ maze: Maze; rankType: number }> {}
export class AreaArenaCmd extends PveCommand {}
export class ArenaCmd extends PveCommand {}
/** Without a tab, the first that has attempts left. */
export class SwordTrainCmd extends PveCommand<Feature | null> {}
export class TeamPointCmd extends PveCommand {}
/** Without a tab, the first that is open. It opens out of the painting of its first page. */
export class TrialPointCmd extends PveCommand<Feature | null> {
  override initRes(): string[] {
    return [this.ground];
  }

  get ground(): string {
    const { trialData, featureData } = GameData;
    const first =
      this.context ?? featureData.getFeature(FeatureId.TRIAL_GROUNDS).visibleChildren.find(({ open }) => open);
    return trialData.groundOf(first?.id ?? 0);
  }
}
/** A guard of the elements who has fled. */
export class ElementFastAttackCmd extends PveCommand<number> {
  override notOpened() {
    Facade.notify('ELEMENT_POINT_REFRESH');
  }
}
/** The tiers with a big award. */
export class ElementAwardPreCmd extends PveCommand {}
/** What everybody gets for tiers that somebody has passed. */
export class ElementPointAwardCmd extends PveCommand {}
/** A floor of the gu tower. */
export class GuTowerInfoCmd extends PveCommand<number> {}
export class GuTowerPointInfoCmd extends PveCommand<number> {}
/** A floor of the trial tower. */
export class TowerPointInfoCmd extends PveCommand<number> {}
export class TowerPointAwardCmd extends PveCommand {}
export class TowerPointDailyAwardCmd extends PveCommand {}
/** A floor of the trial tower whose guard has fled. */
export class TowerPointFastAttackCmd extends PveCommand<number> {
  override notOpened() {
    Facade.notify('TOWER_POINT_REFRESH', this.context);
  }
}
export class XuyuMirageCmd extends PveCommand {}
export class XuyuMirageDoubleAwardCmd extends PveCommand {}
export class XuyuMirageResetCmd extends PveCommand {}
export class XuyuMirageShopCmd extends PveCommand<XuyuMirageEvent> {}
/** The heroes with what the mirage has left of their energy. */
export class XuyuMirageWarriorCmd extends PveCommand {}
/** The sacred tree. */
export class YamaTierCmd extends PveCommand {}
/** Whoever holds a tier of it, or a tier that nobody holds. */
export class YamaOwnerCmd extends PveCommand<YamaTier> {}
/** The tier that the player holds. */
export class YamaMyOwnerCmd extends PveCommand {}
export class YamaDailyAwardCmd extends PveCommand {}
/** The boss under the sacred tree. */
export class YamaBossCmd extends PveCommand {}
/** Without a tab, the first. */
export class YamaBossAwardCmd extends PveCommand<Feature | null> {}

export class AreaArenaSeasonCmd extends PveCommand {}
export class ArenaAwardPreviewCmd extends PveCommand {}
export class ArenaBestRankAwardCmd extends PveCommand<FightResultAction> {}
export class ArenaRecordCmd extends PveCommand {}
/** The teams that can be joined. */
export class TeamPointJoinCmd extends PveCommand {}
/** The player's team lines up. */
export class TeamPointFormationCmd extends PveCommand {}
/** Who wants the player in his team. */
export class TeamPointInviteCmd extends PveCommand {}
export interface TeamPointActiveContext {
  /** The fight for three players that has opened. */
  templateId: number;
  /** The player comes from such a fight. */
  isFight: boolean;
}
export class TeamPointActiveCmd extends PveCommand<TeamPointActiveContext> {}
