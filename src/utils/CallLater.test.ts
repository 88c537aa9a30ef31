import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clock, setFaultSink } from '@/engine';
import { setSources } from '@/engine/time/sources';
import { CallLater } from './CallLater';

beforeEach(() => void vi.useFakeTimers({ toFake: ['performance'] }));
afterEach(() => {
  vi.useRealTimers();
  CallLater.clear();
});

it('runs what a burst asked for once, a few a frame, and goes on after a failure', () => {
  const faults: unknown[] = [];
  const sink = setFaultSink((fault) => faults.push(fault));
  const runs: number[] = [];
  const check = () => runs.push(0);
  for (let i = 0; i < 50; i++) CallLater.add(runs, check);
  CallLater.add(runs, () => {
    throw new Error('broken');
  });
  for (let i = 2; i < 12; i++) CallLater.add(runs, () => runs.push(i));
  clock.step(16);
  expect([runs, faults.length, CallLater.list.length]).toEqual([[0, 2, 3, 4], 1, 7]);
  CallLater.fast = true;
  clock.step(16);
  expect(runs.length).toBe(11);
  setFaultSink(sink);
});

it('stops for the frame when its time is used up', () => {
  setSources(null);
  for (let i = 0; i < 3; i++) CallLater.add({}, () => vi.advanceTimersByTime(3));
  clock.step(16);
  expect(CallLater.list.length).toBe(1);
});
