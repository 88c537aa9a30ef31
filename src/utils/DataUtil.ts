import { TipsView } from '@/core/ui';
import { chance } from '@/engine';

export class DataUtil {
  /** Of a role's name: six Chinese characters, or twelve letters. */
  static readonly NAME_WIDTH = 12;

  /** A whole number, both ends included. */
  static random(min: number, max: number): number {
    return min + Math.floor(chance() * (max - min + 1));
  }

  /** Rounded down to so many decimals. */
  static floor(value: number, digits: number): number {
    const scale = 10 ** digits;
    // Multiplying makes 114.99… of 1.15, which would lose a hundredth.
    return Math.floor(Number((value * scale).toPrecision(14))) / scale;
  }

  static hasFlag(value: number, bit: number): boolean {
    return (value & bit) !== 0;
  }

  /** A Chinese character takes two units, a letter one. */
  static getStringWidth(text: string): number {
    let width = 0;
    for (let i = 0; i < text.length; i++) width += text.charCodeAt(i) > 128 ? 2 : 1;
    return width;
  }

  static checkStringWidth(text: string, maxUnits: number): boolean {
    return DataUtil.getStringWidth(text) <= maxUnits;
  }

  /** As many whole characters of the text as have room. */
  static fitString(text: string, maxUnits: number): string {
    const letters = [...text];
    while (!DataUtil.checkStringWidth(letters.join(''), maxUnits)) letters.pop();
    return letters.join('');
  }

  /** `limits` holds the longest length of each locale; one without a limit takes any text. */
  static checkStringLength(text: string, locale: string, limits: Record<string, number>): boolean {
    return text.length <= (limits[locale] ?? Number.POSITIVE_INFINITY);
  }

  /** The message shows once the text can be pasted. False when the device has refused. */
  static async setClipboard(text: string, message = ''): Promise<boolean> {
    const isCopied = await copyText(text);
    if (isCopied) TipsView.showAlert(message);
    return isCopied;
  }
}

async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // Web views of the phone's shell often refuse that way.
    return copyThroughField(text);
  }
}

function copyThroughField(text: string): boolean {
  if (typeof document === 'undefined') return false;
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  return copied;
}
