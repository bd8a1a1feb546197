import { expect, test } from 'vitest';
import { forgetOutcomes, saveTrouble } from './trouble';

test('the next career is only expected to fail if the last one did, not if a picture was missing', () => {
  for (const missing of ['career', 'pictures'] as const) {
    saveTrouble.set({ since: 5, missing, reason: 'full' });
    forgetOutcomes();
    expect(saveTrouble.value?.missing).toBe(missing === 'career' ? missing : undefined);
  }
});
