import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const FIRST_MAZE = 2001;

/** What the operators' page shows and lets choose from, by the name under which it asks. */
export const magicLists = {
  getInfo() {
    const { flags: globalFlag, mergeTime, mergeCount, openTime, versionUnLock } = GameData.globalInfo;
    const { debugRole, debugAstar, debugFight, speedable } = ClientConfig;
    return {
      globalFlag,
      mergeTime,
      mergeCount,
      openTime,
      versionUnLock,
      speed: SpeedUtil.getSpeedRate(),
      fcm: GameData.profile.fcm,
      serverTime: DateUtil.now(),
      debugRole,
      debugAstar,
      debugFight,
      speedable,
    };
  },

  getCdList: () =>
    GameConfig.getSheetList('cd', 'id').map(({ id, name, max }) => {
      const cd = GameData.profile.getCd(id);
      return { key: id, id, name, value: cd.getValue(), max, buyCount: cd.getBuyCount() };
    }),

  getActivityList: () =>
    [GameData.activityData, GameData.areaActivityData, GameData.regionActivityData].flatMap(({ activityList }) =>
      activityList.map((activity) => activity.getDebugToolData()),
    ),

  getTargetLevelTemplateList: () =>
    GameConfig.getSheetList('warriorLevel', 'id')
      .filter(({ id }) => id >= GameData.profile.level)
      .map(({ id }) => ({ key: id, id, name: `${id}级` })),

  getMajorQuestsTemplateList() {
    const ids = new Set<number>();
    let quests = currentMajorQuests();
    for (; quests && !ids.has(quests.id); quests = GameConfig.getQuestsTemplate(quests.next)) ids.add(quests.id);
    const questsList = [...ids].map((id) => ({ key: String(id), id: String(id), desc: questsLine(id) }));
    return { quests: questsList[0]?.id ?? '', questsList };
  },

  getPvePointGroupList() {
    const groups = new Map<number, { key: number; name: string; pointList: object[] }>();
    for (const { id, name, order, scene: key } of storyPoints()) {
      const scene = GameData.pveData.getScene(key);
      if (!scene || scene.isPass() || scene.isPointPass(id)) continue;
      const group = groups.get(key) ?? { key, name: scene.getTemplate().name, pointList: [] };
      group.pointList.push({ key: id, id, order, name: `${group.name} - ${id}.${name}(${order})` });
      groups.set(key, group);
    }
    return [...groups.values()];
  },

  getPveSceneList: () => ({
    currScene: GameData.pveData.currScene?.templateId ?? 0,
    sceneList: GameConfig.getSheetList('pveScene', 'id')
      .filter(({ id }) => GameData.pveData.getScene(id)!.open)
      .map(({ id, name }) => ({ key: id, id, name })),
  }),

  getMazeList: () =>
    GameConfig.getSheetList('maze', 'id').map(({ id, name }) => ({ key: id, id, name: `${id} - ${name}` })),

  getCurrentMazeLevelList() {
    const maze = GameConfig.getMazeTemplate(currentMazeId());
    if (!maze) return [];
    return GameConfig.getGroup('mazeLevel', 'id', maze.id).map(({ level }) => {
      return { key: String(level), level: String(level), name: `${maze.name}第${level}层` };
    });
  },

  getRecruitedList: () => [
    { key: '-1', id: '-1', name: '所有伙伴' },
    ...GameData.warriorData.recruitedList.map(({ templateId: id, formList: [first] }) => {
      return { key: id, id, name: first.template.name };
    }),
  ],

  getStarList: () => stepsTo(GameConfig.getSheetList('warriorStar', 'star').at(-1)?.star, '星'),
  getTalentList: () => stepsTo(GameConfig.getSheetList('warriorTalent', 'level').at(-1)?.level, '级'),
  getFosterList: () => stepsTo(GameConfig.getSheetList('warriorFoster', 'level').at(-1)?.level, '层'),
};

/** The fights of the story, in its order. */
export const storyPoints = (): PvePointTemplate[] =>
  GameConfig.getSheetList('pvePoint', 'order').filter(({ order }) => order > 0);

export const currentMazeId = (): number => GameData.mazeData.templateId || FIRST_MAZE;

/** A quest's id and its goal, as markup. */
export function questsLine(id: number): string {
  return `${id} - ${TextUtil.parse(GameConfig.getQuestsTemplate(id)?.getQuestsDesc().desc ?? '')}`;
}

/** A new player holds none until the first dramas are over. */
function currentMajorQuests(): QuestsTemplate | null {
  const { majorQuests, finished } = GameData.questsData;
  if (majorQuests) return majorQuests.getTemplate();
  return GameConfig.getGroup('quests', 'type', QuestsTemplate.TYPE_MAJOR).find(({ id }) => !finished[id]) ?? null;
}

function stepsTo(highest = 0, unit: string) {
  const steps = Array.from({ length: highest }, (_, i) => ({ key: i + 1, value: `${i + 1}${unit}` }));
  return [{ key: -1, value: 'MAX' }, ...steps];
}
