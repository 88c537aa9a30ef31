/*
 * Checks that the scroll range follows the text's height and that the scroll position stays within
 * it.
 */
import { expect, it } from 'vitest';
import { clock } from '../time/Clock';
import { LINE_HEIGHT } from './Font';
import { TextArea } from './TextArea';

it('scrolls through what is longer than itself', () => {
  const area = new TextArea();
  area.size(100, 60);
  area.fontSize = 20;
  area.text = '一二三四五'.repeat(6);
  area.scrollTo(30);
  clock.advance(20);
  // Thirty characters, each 20 wide, fill six lines of 100.
  const range = 6 * 20 * LINE_HEIGHT - 60;
  expect([area.vScrollBar.max, area.scrollRect?.y]).toEqual([range, 30]);
  area.scrollTo(1000);
  expect(area.scrollRect?.y).toBe(range);
  area.text = '一';
  clock.advance(20);
  expect([area.vScrollBar.max, area.scrollRect?.y]).toEqual([0, 0]);
});
