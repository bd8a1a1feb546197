/*
 * Turns a studio session into a finished song. createSongFull checks the title, takes payment for
 * the receipt, builds the song through songOf, and then puts it into the shared state and
 * announces it. The steps that can refuse come before the first change to state.songs. The receipt
 * that was paid is returned with the song.
 */
import { pay } from '../../common/price';
import { isBlank, typedOr } from '../../core/blank';
import { titleCover } from '../../core/letter-picture';
import { updateUI } from '../../core/page';
import { makeSong, type Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { firstGuests } from '../catalog/guest-lists';
import { onSongRecorded } from '../release/moments';
import { rollQuality } from './quality';
import { type ReceiptLine, receiptOf, totalOf } from './receipt';
import type { CreditEntry, Session } from './session';
import { isInDemand } from './trends/trends';

export interface Recording {
  song: Song;
  receipt: ReceiptLine[];
}

export function checkTitle(title: string): void {
  if (isBlank(title)) throw new Refusal('Error', 'Give your track a title first.').at('studio-title');
}

/** Pays for the session and adds the finished song to the career. If it refuses, nothing has changed. */
export function createSongFull(session: Session): Recording {
  checkTitle(session.title);
  const receipt = receiptOf(session);
  pay({ ...totalOf(receipt), of: session.title.trim() });

  const song = songOf(session);
  // Newest first, because long lists are cut at their end.
  state.songs.unshift(song);
  // Runs once the song is in state.songs, so listeners can find it there. updateUI comes last to
  // draw what they changed too.
  onSongRecorded.run(song);
  updateUI();
  return { song, receipt };
}

/**
 * Rolls the quality, so each call may give a different song; createSongFull calls it once, after
 * payment. Lists are copied so that the song doesn't share them with the session.
 */
function songOf(session: Session): Song {
  const { title, credits, collabs, sample, genres, themes } = session;
  // Leaves out the entry with the id given as alone, which stands for the player working without
  // help: 'none' for composers, 'diy' for mixers. Beats and writers pass no such id and are listed
  // in full.
  const names = (people: readonly CreditEntry[], alone?: string) =>
    people.filter(({ id }) => id !== alone).map(({ name }) => name);
  return makeSong({
    title,
    quality: rollQuality(session, state.skills),
    genre: genres[0] ?? 'Pop',
    genres: [...genres],
    theme: themes[0],
    themes: [...themes],
    trendingTheme: isInDemand(themes[0]) || undefined,
    explicit: session.explicit,
    type: session.format,
    masterStyle: session.masterStyle,
    lyrics: typedOr(session.lyrics) || undefined,
    coverArt: session.cover ?? titleCover(title),
    artist: state.name,
    playerOwned: true,
    createdWeek: state.week,
    // A copy, so that a guest who agrees too late isn't added to the finished song.
    collabs: firstGuests(collabs).map((guest) => ({ ...guest })),
    producer: credits.beats[0]?.name ?? 'Unknown',
    producerCredits: names(credits.beats),
    writerCredits: names(credits.writers),
    composerCredits: names(credits.composers, 'none'),
    mixerCredits: names(credits.mixers, 'diy'),
    sampleData: sample && { ...sample },
    hasUncleared: sample !== null && !sample.cleared,
    autoMusicSource: session.autoMusicSource,
  });
}
