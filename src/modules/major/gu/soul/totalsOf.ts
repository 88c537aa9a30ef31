import type { AttrLine } from '@/component';
import type { GuMuSoulStageTemplate } from '@/conf/gu/gu';
import { PropertyConstants } from '@/conf/PropertyConstants';

/** What all levels up to this one give together. */
export const totalsOf = (template: GuMuSoulStageTemplate | null) => ({
  att: template?.totalAtt ?? 0,
  phyDef: template?.totalPhyDef ?? 0,
  magDef: template?.totalMagDef ?? 0,
  hp: template?.totalHp ?? 0,
});

/** What a level gives, or all of them, in lines. */
export const soulLines = (values: object): AttrLine[] =>
  Object.entries(PropertyConstants.pick(values, PropertyConstants.GU_STAR_ATT_LIST)).map(([key, value = 0]) => ({
    name: PropertyConstants.getShortTitle(key),
    value: `+${PropertyConstants.getFormatValue(key, value)}`,
  }));
