import { expect, it } from 'vitest';
import { notInstalled } from '@/core/ui/gateway';
import { GameApp } from '@/view';
import { installPopups } from './popups';

/** Their screens are not built. Whoever builds one installs it, and takes it off this list. */
const WITHOUT_SCREEN = ['LuckyWheelFinishAlert'];

it('leaves no gateway without the view that answers it', () => {
  GameApp.open();
  installPopups();
  expect(notInstalled().sort()).toEqual(WITHOUT_SCREEN);
});
