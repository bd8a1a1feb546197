import { nextIds } from '../../core/ids';
import { bestPlaceOf } from '../../core/record/chart-run';
import { makeProject, type Project } from '../../core/record/project';
import type { LabelCredit } from '../../core/record/release';
import { makeSong, type Song } from '../../core/record/song';
import { state } from '../../core/state';
import { CREDITS, copyOf } from '../catalog/works/as-recorded';
import { onWorkReleased } from '../release/moments';

export const OF_ITS_LABEL = [
  'labelName',
  'releaseLabelName',
  'releaseImprintName',
  'releaseLabelDisplay',
  'originalLabelName',
  'releaseLabelLocked',
] as const satisfies (keyof LabelCredit)[];

/** Fields that describe the recording. A re-release takes them over. */
const OF_THE_RECORDING = [
  ...OF_ITS_LABEL,
  'genre',
  'genres',
  'theme',
  'themes',
  'explicit',
  'type',
  'masterStyle',
  'lyrics',
  'durationSeconds',
  'trackNumber',
  'artist',
  'mainArtist',
  'artistCredit',
  'ownerArtist',
  'featureArtists',
  'collabs',
  'collabArtist',
  'producer',
  ...CREDITS,
  'autoMusicSource',
  'playerOwned',
  'isFeature',
  'guestFeature',
  'isNpcTrack',
  'rosterArtistId',
  'labelArtistId',
  'jointAlbum',
  'jointAlbumCover',
  'labelCollab',
  'royaltySplit',
  'rightsLost',
  'isLive',
  'hasDigital',
  'hasPhysical',
] as const satisfies (keyof Song)[];

/** Fields that describe the album. A re-release takes them over. */
const OF_THE_ALBUM = [
  ...OF_ITS_LABEL,
  'genre',
  'subGenre',
  'coverArt',
  'explicit',
  'albumMeta',
  'labelId',
  'distributor',
  'distributorName',
  'distribution',
  'distributionName',
  'revenueMultiplier',
  'hasDigital',
  'hasPhysical',
  'jointArtists',
  'isLabelAlbum',
  'billedTo',
  'yourShare',
  'contributors',
  'jointAlbum',
  'labelCollab',
  'collabArtist',
  'participatingArtists',
  'artistCredit',
  'royaltySplit',
] as const satisfies (keyof Project)[];

/** What the recording has won. A re-release keeps it, but starts without the original's streams, chart run and income. */
const HONOURS = [
  'certification',
  'certLabel',
  'certDate',
  'certWeek',
  'miaaHistory',
  'earlierAwards',
  'digitalSales',
  'physicalSales',
] as const satisfies (keyof Song & keyof Project)[];

/** How well the recording is liked. The streams of all weeks follow from it, so people receive the copy like the original. */
const HOW_IT_IS_LIKED = [
  'debutStreams',
  'destinyFactor',
  'socialViralScore',
  'releaseEvent',
  '_buzzInjected',
] as const satisfies (keyof Song)[];

/** How the new edition differs from the original. */
export interface NewEdition {
  /** Added to the title of the album. */
  name: 'Remastered' | 'Anniversary Edition';
  type: string;
  releaseDate: string;
  album: Partial<Project>;
  track: (original: Song) => Partial<Song>;
}

/** Releases an album again with these of its songs. The originals stay as they are. */
export function bringOutAgain(
  original: Project,
  songs: readonly Song[],
  { name, type, releaseDate, album, track }: NewEdition,
): Project {
  const [id, ...ids] = nextIds(songs.length + 1);
  const kept = copyOf(original, [...OF_THE_ALBUM, ...HONOURS, 'certifications', 'chartPeak']);
  const edition = makeProject({
    ...kept,
    bestRank: bestPlaceOf(original, 200) ?? undefined,
    ...today(),
    releaseDate,
    id: id!,
    title: `${original.title || 'Untitled'} (${name})`,
    type,
    albumMeta: { ...kept.albumMeta, albumType: type },
    albumStatus: 'Released',
    songs: ids,
    labelTracks: original.labelTracks.map((other) => ({ ...other, streams: 0, weeklyStreams: 0 })),
    ...album,
  });
  const tracks = songs.map((song, place) =>
    makeSong({
      ...copyOf(song, [...OF_THE_RECORDING, ...HONOURS, ...HOW_IT_IS_LIKED]),
      bestRank: bestPlaceOf(song) ?? undefined,
      ...today(),
      releaseDate,
      id: ids[place]!,
      title: `${song.title || 'Untitled'} (Remastered)`,
      quality: song.quality,
      coverArt: song.coverArt,
      project: edition.id,
      originalId: song.id,
      ...(song.jointAlbumName && { jointAlbumName: edition.title }),
      isRemix: false,
      pendingDebut: true,
      ...track(song),
    }),
  );
  state.projects.unshift(edition);
  state.songs.unshift(...tracks);
  for (const work of [...tracks, edition]) onWorkReleased.run(work);
  return edition;
}

const today = () => ({
  status: 'released' as const,
  approvalStatus: 'approved' as const,
  releasedWeek: state.week,
  releaseWeek: state.week,
  releaseYear: state.date.getFullYear(),
  artistFansAtRelease: Math.max(0, state.fans),
});
