import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import type { FarmPlantLog } from '@/model/meta/career/FarmerInfo';
import { DAY, HOUR, MINUTE } from '@/utils/spans';

const UNITS: [ms: number, name: string][] = [
  [DAY, '天'],
  [HOUR, '小時'],
  [MINUTE, '分鐘'],
  [1000, '秒'],
];

const itemName = (id: string) => GameConfig.getItemTemplate(Number.parseInt(id, 10))?.name ?? '';
const eventName = (id: string) => GameConfig.getFarmEventTemplate(Number.parseInt(id, 10))?.name ?? '';
/** Data that are ids: by the kind of news and the place. */
const names: Record<string, (id: string) => string> = { '1 2': itemName, '3 3': itemName, '4 2': eventName };

/** The news as it is read. A datum fills the first of its places. */
export function logText({ templateId, dataList = [] }: Pick<FarmPlantLog, 'templateId' | 'dataList'>): string {
  const { content = '' } = GameConfig.getFarmPlantLogTemplate(templateId) ?? {};
  return dataList.reduce((text, datum, i) => {
    const value = names[`${templateId} ${i + 1}`]?.(datum) ?? TextUtil.escape(datum);
    return text.replace(`[data${i + 1}]`, () => value);
  }, content);
}

export function ageText(ms: number): string {
  const [unit, name] = UNITS.find(([unit]) => ms >= unit) ?? UNITS.at(-1)!;
  return `${Math.max(0, Math.floor(ms / unit))}${name}`;
}
