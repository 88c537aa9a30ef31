import { type AirwarPointTemplate, FLYING_HERO } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';

/** The directions in which the hero and his enemies look. */
export const [AWAY, DOWNWARDS] = [4, 5];

const clipOf = (assets: number, action: string, dir: number) => {
  const template = GameConfig.getAssetsTemplate(assets);
  return template ? [AssetsUtil.getRoleUrl(template.url, action, dir)] : [];
};

/** Every clip that a point may show, so that no enemy comes unseen, and no bullet. */
export function flightFiles({ enemyList, skillEff }: AirwarPointTemplate): string[] {
  const effects = GameConfig.getSheetList('airwarEffect', 'type').filter(
    ({ skill, type }) => !skill || type === skillEff,
  );
  const clips = effects.flatMap(({ att, skill, hurtEff }) => [att, skill, hurtEff]).filter(Boolean);
  const figures = enemyList.flatMap(({ value }) => {
    const enemy = GameConfig.getAirwarEnemyLineupTemplate(value)?.getAirwarEnemyTemplate();
    return clipOf(enemy?.assets ?? 0, 'run', DOWNWARDS);
  });
  return [
    ...new Set([
      ...clips.map((key) => AssetsUtil.getEffectUrl(key)),
      ...clipOf(FLYING_HERO, 'stand', AWAY),
      ...figures,
    ]),
  ];
}
