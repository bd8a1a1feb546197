import { expect, test, vi } from 'vitest';
import { takeGameOver } from './other-pages';

test('of all open pages one plays, also when they were opened at once', async () => {
  const left: string[] = [];
  const open = (page: string) =>
    takeGameOver(async () => {
      await new Promise((saved) => setTimeout(saved, 150));
      left.push(page);
    });

  await Promise.all([open('a'), open('b')]);
  await vi.waitFor(() => expect(left).toHaveLength(1));

  await open('c');
  await vi.waitFor(() => expect(left.toSorted()).toEqual(['a', 'b']));
  await open('d');
  await vi.waitFor(() => expect(left.at(-1)).toBe('c'));
});
