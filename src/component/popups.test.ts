import { expect, it } from 'vitest';
import { notInstalled } from '@/core/ui/gateway';
import { GameApp } from '@/view';
import { installPopups } from './popups';

it('leaves no gateway without the view that answers it', () => {
  GameApp.open();
  installPopups();
  expect(notInstalled()).toEqual([]);
});
