/** What `getValueDescList` does beyond the plain line; the flags add up. */
const ALIGNED = 1;
const SHORT = 4;
const FULL = 8;
const WITH_ZERO = 32;
const WITHOUT_ZERO = 128;
/** Who has only one kind of attack reads it as "attack". */
const ONE_ATTACK = 256;

interface Property {
  title: string;
  short: string;
  percent?: boolean;
}

const PROPERTIES: Record<string, Property> = {
  hp: { title: '生命', short: '生命' },
  att: { title: '攻擊', short: '攻擊' },
  phyAtt: { title: '物理攻擊', short: '物攻' },
  magAtt: { title: '仙術攻擊', short: '仙攻' },
  phyDef: { title: '物理防禦', short: '物防' },
  magDef: { title: '仙術防禦', short: '仙防' },
  agi: { title: '身法', short: '身法' },
  luck: { title: '氣運', short: '氣運' },
  cr: { title: '暴擊率', short: '暴擊', percent: true },
  absDmg: { title: '真實傷害', short: '真傷' },
  wu: { title: '武', short: '武' },
  ling: { title: '靈', short: '靈' },
  su: { title: '速', short: '速' },
  fang: { title: '防', short: '防' },
  yun: { title: '運', short: '運' },
};

/** The attributes of warriors: their keys, names and texts. */
export class PropertyConstants {
  /** The five that grow with the level and move all others. */
  static readonly WUWEI_PROP_LIST = ['wu', 'ling', 'su', 'fang', 'yun'];

  static readonly DEFAULT_PROP_LIST = ['hp', 'phyAtt', 'magAtt', 'phyDef', 'magDef', 'agi', 'luck', 'cr', 'absDmg'];
  static readonly DEFAULT_PROP_PHY_LIST = PropertyConstants.DEFAULT_PROP_LIST.filter((key) => key !== 'magAtt');
  static readonly DEBUG_EDIT_PROP_LIST = PropertyConstants.DEFAULT_PROP_LIST;
  static readonly MAJOR_FIGHT_PROP_LIST = PropertyConstants.DEFAULT_PROP_LIST;
  static readonly MAJOR_FIGHT_PROP_LIST_MERGE = ['hp', 'att', 'phyDef', 'magDef', 'agi', 'luck', 'cr', 'absDmg'];
  static readonly PHY_FIGHT_PROP_LIST = PropertyConstants.DEFAULT_PROP_PHY_LIST;
  static readonly MAG_FIGHT_PROP_LIST = PropertyConstants.DEFAULT_PROP_LIST.filter((key) => key !== 'phyAtt');

  /** What beasts, partners' favour and gu add to all warriors. */
  static readonly SECONDARR_PROP_LV_LIST = ['hp', 'att', 'phyDef', 'magDef', 'agi', 'absDmg'];
  static readonly GU_STAR_ATT_LIST = ['att', 'phyDef', 'magDef', 'hp'];
  static readonly GU_STAR_ATT_LIST_SHORT = ['att', 'hp'];

  /**
   * A rich text for each attribute of the list: its name, then prefix and value in their colour.
   * The values may be any record that holds them under their keys; `factor` multiplies them.
   */
  static getValueDescList(
    values: object,
    keys: readonly string[],
    flags = 0,
    prefix = ' +',
    valueColor = '#71FF45',
    factor = 1,
  ): string[] {
    const lines: string[] = [];
    for (const key of keys) {
      const value = (Number((values as Record<string, unknown>)[key]) || 0) * factor;
      if (!value && flags & WITHOUT_ZERO && !(flags & WITH_ZERO)) continue;
      lines.push(`${titleFor(key, flags)}<${valueColor}>${prefix}${PropertyConstants.getFormatValue(key, value)}<#n>`);
    }
    return lines;
  }

  /** The attributes that a record has, by their keys in the list's order. */
  static pick(values: object, keys: readonly string[]): Record<string, number> {
    const picked: Record<string, number> = {};
    for (const key of keys) {
      const value = Number((values as Record<string, unknown>)[key]);
      if (value) picked[key] = value;
    }
    return picked;
  }

  static getTitle(key: string, aligned = false): string {
    const { title } = property(key);
    return aligned ? align(title, 4) : title;
  }

  static getShortTitle(key: string, aligned = false): string {
    const { short } = property(key);
    return aligned ? align(short, 2) : short;
  }

  static getColonTitle(key: string): string {
    return `${PropertyConstants.getTitle(key)}：`;
  }

  /** Whole numbers; shares with "%" and at most one decimal. */
  static getFormatValue(key: string, value: number): string {
    return property(key).percent ? `${Math.round(value * 10) / 10}%` : String(Math.floor(value));
  }
}

/** Sums over a formation are kept as "totalPhyAtt" and read like the attribute itself. */
function property(key: string): Property {
  const own = PROPERTIES[key];
  if (own) return own;
  const summed = key.replace(/^total([A-Z])/, (_, first) => first.toLowerCase());
  return PROPERTIES[summed] ?? { title: key, short: key };
}

function titleFor(key: string, flags: number): string {
  const shown = flags & ONE_ATTACK && (key === 'phyAtt' || key === 'magAtt') ? 'att' : key;
  const aligned = (flags & ALIGNED) !== 0;
  if (flags & FULL && !(flags & SHORT)) return PropertyConstants.getTitle(shown, aligned);
  return PropertyConstants.getShortTitle(shown, aligned);
}

/** Spreads a short name over the width of the longer ones. */
function align(title: string, length: number): string {
  const missing = length - title.length;
  if (missing <= 0 || title.length < 2) return title.padEnd(length, '　');
  return title[0] + '　'.repeat(missing) + title.slice(1);
}
