import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { reportFault } from '@/engine';
import { GameConfig } from './GameConfig';

export interface KeyValue {
  key: number;
  value: number;
}

/** The game's numbered constants: limits, costs, times, awards. Lists are parted by "#", pairs by "_". */
export class ConstantTemplate {
  static getValue(id: number): string {
    const constant = GameConfig.getConstantTemplate(id);
    if (!constant) reportFault(`no constant ${id}`, 'configuration');
    return String(constant?.value ?? '');
  }

  /** The whole part of the value. */
  static getIntValue(id: number): number {
    return Math.trunc(ConstantTemplate.getNumberValue(id));
  }

  static getNumberValue(id: number): number {
    return Number(ConstantTemplate.getValue(id)) || 0;
  }

  static getValueList(id: number): number[] {
    return split(ConstantTemplate.getValue(id)).map((part) => Number(part) || 0);
  }

  static getKeyValue(id: number): KeyValue {
    return readPair(ConstantTemplate.getValue(id));
  }

  static getKeyValueList(id: number): KeyValue[] {
    return split(ConstantTemplate.getValue(id)).map(readPair);
  }

  static getConsumeItem(id: number): ConsumeItem {
    const { key, value } = ConstantTemplate.getKeyValue(id);
    return ConsumeItem.createBy(key, value);
  }

  static getConsumeItemList(id: number): ConsumeItem[] {
    return ConstantTemplate.getKeyValueList(id).map(({ key, value }) => ConsumeItem.createBy(key, value));
  }

  static getAwardItem(id: number): AwardItem {
    const { key, value } = ConstantTemplate.getKeyValue(id);
    return AwardItem.createBy(key, value);
  }

  static getAwardItemList(id: number): AwardItem[] {
    return ConstantTemplate.getKeyValueList(id).map(({ key, value }) => AwardItem.createBy(key, value));
  }
}

function split(text: string): string[] {
  return text ? text.split('#') : [];
}

function readPair(text: string): KeyValue {
  const [key, value] = text.split('_');
  return { key: Number(key) || 0, value: Number(value) || 0 };
}
