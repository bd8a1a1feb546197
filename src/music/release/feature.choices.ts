/*
 * Lists what a simulated player can do with releases, by the name of the choice. Each entry first
 * looks for a fitting song or album and gives a falsy result if there is none. Otherwise it
 * describes the choice, with its target and sometimes a price, and nothing happens to the career
 * until its tap runs.
 */
import { albumAhead, anySong, type Ideas, songInVault } from '../../../testing/choice';
import { chance, whole } from '../../core/chance';
import { cancelAlbumTimer, dropBySurprise, openAlbumReleaseSetup, scheduleAlbum } from './album/plan-album';
import { albumReleaseEnablePresave, isPaidFor, PRESAVE_CAMPAIGN } from './album/pre-saves';
import { cancelScheduledSingle, dropSingle, PRESSING, scheduleSingle } from './plan-single';

export const choices: Ideas = {
  'drop a single': () => {
    const song = songInVault();
    // Rolled here and not in the tap, so that the price below and the release use the same
    // formats.
    const formats = { digital: chance(0.8), physical: chance(0.3) };
    const price = formats.physical ? PRESSING : undefined;
    return song && { on: song.title, price, isOnce: true, tap: () => dropSingle(song.id, formats) };
  },
  'plan a single': () => {
    const song = songInVault();
    return song && { on: song.title, tap: () => scheduleSingle(song.id, whole(1, 12)) };
  },
  'call off a single': () => {
    // The roll comes first: about 7 times in 10 the choice isn't offered, whatever songs there
    // are.
    const song = chance(0.3) && anySong();
    return song && { on: song.title, tap: () => cancelScheduledSingle(song.id) };
  },
  'look at the release of an album': () => {
    const album = albumAhead();
    return album && { on: album.title, tap: () => openAlbumReleaseSetup(album.id) };
  },
  'drop an album by surprise': () => {
    const album = chance(0.3) && albumAhead();
    return (
      album && {
        on: album.title,
        price: { bookedAs: 'nowhere' },
        earns: true,
        isOnce: true,
        tap: () => dropBySurprise(album.id),
      }
    );
  },
  'plan an album': () => {
    const album = albumAhead();
    return album && { on: album.title, tap: () => scheduleAlbum(album.id, whole(1, 12)) };
  },
  'call off an album': () => {
    const album = chance(0.3) && albumAhead();
    return album && { on: album.title, tap: () => cancelAlbumTimer(album.id) };
  },
  'open pre-saves for an album': () => {
    const album = albumAhead();
    // A campaign that is already paid for isn't offered again.
    if (!album || isPaidFor(album)) return;
    const tap = () => albumReleaseEnablePresave(album.id);
    return { on: album.title, price: PRESAVE_CAMPAIGN, isOnce: true, tap };
  },
};
