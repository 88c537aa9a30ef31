// The operators' page, which a debug edition shows over the game.
import { LocalValues } from '@/utils/LocalValues';
import { byId, make, refill } from '../make';
import { report } from './controls';
import { close } from './game';
import { tabs } from './tabs';

const LAST_TAB = 'operatorsTab';

const buttons = Object.keys(tabs).map((name) => make('button', { onclick: () => choose(name) }, name));
let chosen = '';

function choose(name: string) {
  chosen = name;
  LocalValues.set(LAST_TAB, name);
  for (const button of buttons) button.className = button.textContent === name ? 'chosen' : '';
  refill(byId('content'));
  report('');
  draw(name).catch((fault) => report(fault.message, true));
}

async function draw(name: string) {
  const nodes = await tabs[name](() => draw(name));
  if (name === chosen) refill(byId('content'), ...nodes);
}

byId('tabs').append(...buttons);
byId('close').onclick = byId('veil').onclick = close;
choose(location.pathname === '/dt_fightrecord' ? '戰鬥' : (LocalValues.get(LAST_TAB) ?? '角色'));
