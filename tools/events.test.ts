import { expect, it } from 'vitest';
import { findIdle } from './events';

it('names what is raised for nobody and what is waited for in vain', () => {
  const sources = [
    `this.notify('BOUGHT'); view.event('SOLD', 1); this.notify(
      'GONE',
    ); // onNotify('GONE')`,
    `Dispatcher.dispatch(this, 'TAPPED', 1); Dispatcher.dispatch(view, 'CHOSEN'); panel.on('CHOSEN', this, this.choose);`,
    `this.onNotify('BOUGHT', this.draw); view.once('WAITED', this, close); view.off('SOLD', this);`,
    `const news = ['LISTED']; this.notify('LISTED'); this.onNotify('AREA_STOP', close); notify(\`\${scope}STOP\`);`,
  ];
  expect(findIdle(sources)).toEqual([
    '"SOLD" is raised, and nobody hears it',
    '"GONE" is raised, and nobody hears it',
    '"TAPPED" is raised, and nobody hears it',
    '"WAITED" is heard, and never raised',
  ]);
});
