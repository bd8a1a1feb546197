/*
 * Checks that `uploadAvatar` shows the new picture before storing it, reports how the save went,
 * and keeps the old face if the file can't be used.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { keepPicture } from '../../core/images/intake';
import { usePage } from '../../core/page';
import { blankCareer } from '../../core/record/career';
import { replaceState, state } from '../../core/state';
import { redrawFile } from '../../platform/pictures';
import { uploadAvatar } from './upload-avatar';

// Replaces `keepPicture` alone and leaves the module's other exports real, unlike the mock below,
// which offers nothing but `redrawFile`.
vi.mock(import('../../core/images/intake'), async (original) => ({
  ...(await original()),
  keepPicture: vi.fn(),
}));
vi.mock('../../platform/pictures', () => ({ redrawFile: vi.fn(async () => 'data:image/jpeg;base64,AAAA') }));

const photo = new File(['…'], 'me.jpg', { type: 'image/jpeg' });
let said: string[] = [];

beforeEach(() => {
  said = [];
  usePage({ showToast: (title) => said.push(title) });
  replaceState({ ...blankCareer(), avatar: 'before' });
});

it.each([
  [true, 'Success'],
  [false, 'Save Failed'],
])('shows the new face at once and says whether it was stored: %s', async (isKept, toast) => {
  // Runs in the middle of the upload, so it proves that the state already holds the redrawn
  // picture when storing begins.
  vi.mocked(keepPicture).mockImplementation(async (key, picture) => {
    expect([key, picture, state.avatar]).toEqual(['avatar', state.avatar, 'data:image/jpeg;base64,AAAA']);
    return isKept;
  });
  await uploadAvatar(photo);
  expect(said).toEqual([toast]);
  expect(state).toMatchObject({ avatar: 'data:image/jpeg;base64,AAAA', avatarMotion: false });
});

it.each([
  ['a photo that cannot be decoded', photo],
  ['a file that is no picture', new File(['…'], 'notes.txt', { type: 'text/plain' })],
])('keeps the old face for %s', async (_case, file) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.mocked(redrawFile).mockRejectedValueOnce(new Error('broken'));
  await uploadAvatar(file);
  expect(said).toEqual(['Photo Skipped']);
  expect(state.avatar).toBe('before');
  // A file turned away before `redrawFile` is called would leave the queued rejection for a later
  // test. The reset clears it, and the usual answer is then put back.
  vi.mocked(redrawFile).mockReset().mockResolvedValue('data:image/jpeg;base64,AAAA');
});
