/*
 * Runs `changeAvatar` with a faked picker and store, and checks the face and the toasts for a
 * stored picture, a failed save and an empty pick.
 */
import { expect, it, vi } from 'vitest';
import { setPage } from '../../core/page';
import { blankCareer } from '../../core/record/career';
import { keepPicture } from '../../core/saving/picture-intake';
import { replaceState, state } from '../../core/state';
import { changeAvatar } from './change-avatar';

vi.mock('../../core/saving/picture-intake', () => ({ keepPicture: vi.fn() }));

const FACE = 'data:image/jpeg;base64,AAAA';

it.each([
  [[FACE], true, FACE, ['Success']],
  [[FACE], false, FACE, ['Save Failed']],
  [[], true, 'before', []],
])('picked %j, stored %s: the artist has %s', async (picked, isKept, face, toasts) => {
  const said: string[] = [];
  setPage({ showToast: (title) => said.push(title), pickImages: async () => picked });
  replaceState({ ...blankCareer(), avatar: 'before' });
  // An expectation that fails in here still fails the test, because `changeAvatar` awaits
  // `keepPicture` without catching. The empty pick returns before it gets this far.
  vi.mocked(keepPicture).mockImplementation(async (key, picture) => {
    // The new picture is shown before it has been stored.
    expect([key, picture, state.avatar]).toEqual(['avatar', FACE, FACE]);
    return isKept;
  });
  await changeAvatar();
  expect([state.avatar, said]).toEqual([face, toasts]);
});
