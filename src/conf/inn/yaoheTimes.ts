import { ConstantTemplate } from '@/conf/ConstantTemplate';

/** What one shout adds to hawking, and the most that may lie ahead, in ms. */
export function yaoheTimes(): { each: number; most: number } {
  const { key, value } = ConstantTemplate.getKeyValue(2808);
  return { each: key * 1000, most: value * 1000 };
}
