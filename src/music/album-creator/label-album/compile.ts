/*
 * Turns the draft and the label choices into a finished project. All checks run first, then the
 * project is built, and only then are money, songs, charts and the project list changed. The
 * choices are shared state outside the draft, so they must last until everything that reads them
 * is done.
 */
import { checkPrice, pay } from '../../../common/price';
import { showToast, updateUI } from '../../../core/page';
import { makeProject, type Project, type RosterTrack } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { getProjectConstraints } from '../../catalog/track-range';
import { checkInfo, takeSongsOver, usesOtherAlbums } from '../compile';
import { onAlbumCompiled, type ProjectDraft } from '../draft';
import { sharedWith } from '../joint-artists';
import { pickedSongs } from '../picks';
import { choices, forgetChoices, isGreenlit, laLabel } from './choices';
import { labelAlbumPrice } from './costs';
import type { LabelChoice } from './labels';
import { laChartSync } from './roster-streams';
import { type LabelTrack, laTotalTracks, laTracklist, laYourShare } from './tracklist';

/** Creates a label album from songs by the player and by the roster. If it refuses, nothing has changed. */
export function laFinalize(album: ProjectDraft): Project {
  const label = checkLabelAlbum(album);
  const price = labelAlbumPrice(album);
  // Built before the payment, while nothing has been changed yet. It relies on checkLabelAlbum
  // having run, since the lead single falls back to the first song.
  const project = projectOf(album, label, price.cash);

  pay({ ...price, of: project.title });
  takeSongsOver(project);
  for (const song of pickedSongs(album)) song.onLabelAlbum = label.name;
  state.projects.unshift(project);
  laChartSync(project);
  onAlbumCompiled.run(project);
  showToast('Label album compiled', sentence`${laTotalTracks(album)} tracks under ${label.name}.`, 'success');
  // Has to come after the message above, whose track count includes the contributions that are
  // cleared here.
  forgetChoices();
  updateUI();
  return project;
}

/**
 * The order decides which refusal the player sees if several apply: label and go-ahead, then title
 * and cover, then the number of tracks, and money last. Both limits are inclusive.
 */
function checkLabelAlbum(album: ProjectDraft): LabelChoice {
  const { min, max } = getProjectConstraints(album.albumType);
  const total = laTotalTracks(album);
  const label = laLabel();
  if (!label) throw new Refusal('No label', 'Pick a label first.');
  if (!isGreenlit()) throw new Refusal('Not greenlit', 'You do not have the go-ahead yet.');
  checkInfo(album);
  if (total < min) throw new Refusal('Tracklist', sentence`Need at least ${min} tracks.`);
  if (total > max) throw new Refusal('Tracklist', sentence`Maximum ${max} tracks for this format.`);
  if (album.songs.length === 0) {
    throw new Refusal('Your tracks', 'You have to be on your own label’s album.');
  }
  checkPrice(labelAlbumPrice(album));
  return label;
}

/**
 * The list of songs is copied, so the project doesn't share its array with the draft. Contributors
 * with 0 tracks, who keep their place among the choices, are left out.
 */
function projectOf(album: ProjectDraft, { id: labelId, name }: LabelChoice, creationCost: number): Project {
  const { title, cover, genre, subGenre, explicit, songs, leadSingleId } = album;
  const tracks = laTracklist(album);
  return makeProject({
    title: title.trim(),
    type: 'Label Album',
    coverArt: cover,
    genre,
    subGenre,
    explicit,
    songs: [...songs],
    isCompilation: usesOtherAlbums(album),
    leadSingleId: leadSingleId ?? songs[0],
    createdWeek: state.week,
    creationCost,
    labelId,
    labelName: name,
    isLabelAlbum: true,
    // Artists who were paid before the player chose this format are still on the album.
    ...sharedWith(album.collabs),
    billedTo: name,
    yourShare: laYourShare(tracks),
    labelTracks: tracks.filter(isOfRoster).map(rosterTrack),
    contributors: choices.value.contributions
      .filter((contribution) => contribution.tracks > 0)
      .map(({ artist }) => artist),
    albumMeta: { albumType: 'Label Album', billedTo: name },
  });
}

type TrackOfRoster = LabelTrack & Pick<RosterTrack, 'kind'>;

const isOfRoster = (track: LabelTrack): track is TrackOfRoster => track.kind !== 'mine';

/**
 * The order comes from the index after filtering, so it counts from 0 among the roster's tracks
 * alone and skips the player's songs.
 */
const rosterTrack = ({ title, artist, quality, img, kind }: TrackOfRoster, order: number): RosterTrack => ({
  title,
  artist,
  quality,
  img,
  kind,
  order,
  streams: 0,
  weeklyStreams: 0,
});
