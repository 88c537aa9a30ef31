/*
 * Checks parseMarkup by turning its runs into short strings that name only what differs from a
 * base format, so that a row can state its result as plain text. What imageTag, buttonTag and
 * escapeText write is read back by the same parser.
 */
import { expect, it } from 'vitest';
import { buttonTag, escapeText, imageTag, parseMarkup, type RichRun } from './markup';

/**
 * Handed to the parser and also compared against in show, so a value that no tag has changed stays
 * out of the expected strings.
 */
const base = { color: '#000000', size: 20, bold: false, link: null };

/** What differs from the base, and the text: "color=#ff0000:text". */
function show(run: RichRun): string {
  // JSON drops undefined fields, so lengths that the tag doesn't give don't appear.
  if (run.type === 'image') return `[${JSON.stringify(run.image)}]`;
  if (run.type === 'button') return `[${run.key} ${JSON.stringify(run.params)}]`;
  const format = Object.entries(run.format).filter(([name, value]) => value !== base[name as keyof typeof base]);
  return [...format.map(([name, value]) => `${name}=${value}:`), run.text].join('');
}

// In the overlapping row the link ends while the colour is still open, so "c" keeps the colour
// alone.
it.each([
  ['plain text', '天 & 地', ['天 & 地']],
  [
    'nested colours',
    'a<font color="#ff0000">b<font color=#00ff00>c</font>d</font>e',
    ['a', 'color=#ff0000:b', 'color=#00ff00:c', 'color=#ff0000:d', 'e'],
  ],
  ['sizes and bold', '<font size="30">a<b>b</b></font>', ['size=30:a', 'size=30:bold=true:b']],
  [
    'styles of an editor',
    '<span style="font-size: 24px; color: rgb(255, 0, 16);">a</span>',
    ['color=#ff0010:size=24:a'],
  ],
  [
    'a link that overlaps a colour',
    '<a href="vipPower,2">a<font color="#ff0000">b</a>c</font>d',
    ['link=vipPower,2:a', 'color=#ff0000:link=vipPower,2:b', 'color=#ff0000:c', 'd'],
  ],
  ['breaks and paragraphs', 'a<br>b\nc<p>d</p>\n<p>e</p><p><br></p>f', ['a\nb\nc\nd\ne\n\nf']],
  ['ends too many, tags without an end, bad values', '</font></b>a<font color="red;}">b</a>', ['a', 'b']],
  ['tags that are none of ours', '<script>alert(1)</script><u>a</u> <3 <#r> 1<2>', ['alert(1)a <3 <#r> 1<2>']],
  ['a picture', imageTag({ src: 'ui/a".png', width: 24, dy: -2 }), ['[{"src":"ui/a\\".png","width":24,"dy":-2}]']],
  ['a button', buttonTag('guHelp', { link: '1,2', sender: 7 }), ['[guHelp {"link":"1,2","sender":"7"}]']],
])('reads %s', (_, markup, runs) => {
  expect(parseMarkup(markup, base).map(show)).toEqual(runs);
});

// The name already holds entities. Escaping adds one layer to their ampersands and reading removes
// just that layer, so they come back as written.
it('shows every sign of an escaped text', () => {
  const name = '<#r>&lt;<br>"&amp;&#60;</font>';
  expect(parseMarkup(escapeText(name), base).map(show)).toEqual([name]);
});
