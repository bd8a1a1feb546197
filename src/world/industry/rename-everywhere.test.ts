import { expect, it, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { type ChirpPost, makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { updateNameGlobally, withNewName } from './rename-everywhere';

test.each([
  [
    'Vex drops a song, and Vexation spreads. MaVex? Vex!',
    'Lumo drops a song, and Vexation spreads. MaVex? Lumo!',
  ],
  ['Vexの新曲', 'Lumoの新曲'],
  ['VexVex', 'VexVex'],
  ['Hi @Vex, @Vexation', 'Hi @Lumo, @Vexation'],
])('in "%s" only the artist gets the new name', (text, renamed) => {
  expect(withNewName(text, 'Vex', 'Lumo')).toBe(renamed);
});

test('names of any script are found, whatever stands beside them', () => {
  expect(withNewName('今夜は花音のライブ', '花音', 'Ada')).toBe('今夜はAdaのライブ');
  expect(withNewName('Иван и Иванна', 'Иван', '$&')).toBe('$& и Иванна');
});

it('the career speaks of the artist by the new name', () => {
  const guest = song({
    artist: 'Vera ft. Vex',
    featureArtists: ['Vex'],
    collabs: [{ name: 'Vex', price: 1 }],
  });
  const posts = [makePost({ user: 'Vex', handle: 'vex', text: 'Vex is back', week: 1, isPlayer: false })];
  useCareer(career({ songs: [guest, song({ artist: 'Vera' })], posts }));
  updateNameGlobally('Vex', '花音');
  expect(guest).toMatchObject({
    artist: 'Vera ft. 花音',
    featureArtists: ['花音'],
    collabs: [{ name: '花音' }],
  });
  expect(posts).toMatchObject([{ user: '花音', text: '花音 is back' }]);
});

it('is nominated, and asks for a feature, under the new name', () => {
  const nominee = { img: '', isPlayer: false, winner: false };
  const vex = { ...nominee, artist: 'Vex', title: 'Vex' };
  const namesake = { ...nominee, artist: 'Ida', title: 'Vex' };
  const offer = {
    id: 1,
    sender: 'Vex',
    subject: 'A feature',
    body: 'Vex wants you',
    type: 'collab',
    time: '',
  };
  useCareer(career({ awardSeason: { grammy_2026: { best: [vex, namesake] } }, emails: [offer as never] }));
  updateNameGlobally('Vex', 'Lumo');
  expect([vex, namesake, offer]).toMatchObject([
    { artist: 'Lumo', title: 'Lumo' },
    { artist: 'Ida', title: 'Vex' },
    { sender: 'Lumo', body: 'Lumo wants you' },
  ]);
});

it('an account on Chirp stays the same one under its new name', () => {
  const post = (handle: string, fields: Partial<ChirpPost> = {}) =>
    makePost({ user: 'Zed Lumo', handle, text: '', week: 1, isPlayer: false, ...fields });
  const quotedPost = { user: 'Zed Lumo', handle: 'ZedLumo', text: 'Zed Lumo tonight' };
  const posts = [
    post('ZedLumo'),
    post('ida', { text: 'Hey @ZedLumo!', replyToHandle: 'ZedLumo', quotedPost }),
  ];
  useCareer(
    career({
      posts,
      following: ['ida', 'zedlumo'],
      chirpMutedHandles: ['ZedLumo'],
      chirpRelations: { ZedLumo: 70 },
    }),
  );
  updateNameGlobally('Zed Lumo', 'Zed Lumo Jr');
  expect(posts).toMatchObject([
    { user: 'Zed Lumo Jr', handle: 'ZedLumoJr' },
    {
      handle: 'ida',
      text: 'Hey @ZedLumoJr!',
      replyToHandle: 'ZedLumoJr',
      quotedPost: { user: 'Zed Lumo Jr', handle: 'ZedLumoJr', text: 'Zed Lumo Jr tonight' },
    },
  ]);
  expect(state).toMatchObject({
    following: ['ida', 'ZedLumoJr'],
    chirpMutedHandles: ['ZedLumoJr'],
    chirpRelations: { ZedLumoJr: 70 },
  });
});
