/*
 * Shows the editors' answer to a pitch. The verdict carries only ids, so the song and the playlist
 * are looked up first, and the page behind may move to that playlist before the modal opens. The
 * card then branches on whether the song was accepted, and shows either the expected lift or the
 * reason for the refusal.
 */
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { showModal } from '../../../shell/overlays/modal';
import { isIn } from '../../../shell/phone/open-app';
import { Icon } from '../../../ui/icon';
import look from '../soundify.module.css';
import { visit, way } from '../way';
import css from './editorial.module.css';
import { editorialPlaylistWith } from './editorial-playlist';
import type { EditorsVerdict } from './pitch';

/** Tells what the editors said, and what it brings. */
export function showVerdict(verdict: EditorsVerdict): void {
  const song = songWith(verdict.songId);
  const playlist = editorialPlaylistWith(verdict.playlistId);
  const title = verdict.accepted ? 'Pitch Accepted! ✅' : 'Pitch Rejected ❌';
  // The verdict is dropped when either lookup fails, before the page can move or a modal can open.
  if (!song || !playlist) return;
  // The player was looking at all playlists. Now they see the one that answered.
  if (isIn(way) && way.pages.value.at(-1)?.name === 'search') visit('editorialPlaylist', { id: playlist.id });
  showModal(title, VerdictCard, { verdict, song, playlist });
}

interface VerdictCardProps {
  verdict: EditorsVerdict;
  song: Song;
  playlist: SoundifyPlaylist;
}

/**
 * A scheduled song can be accepted as well, so the text says that it will be on the playlist until
 * the song is out.
 */
function VerdictCard({ verdict, song, playlist }: VerdictCardProps) {
  // As a constant taken from the verdict, it also tells TypeScript which fields exist: `boost` and
  // `weeks`, or `reason`.
  const { accepted } = verdict;
  return (
    <div class={`text-center ${look.look}`}>
      <span class={`${css.seal} ${accepted ? css.accepted : ''}`}>
        <Icon name={accepted ? 'check' : 'xmark'} />
      </span>
      <h3 class="font-[760] text-[20px] text-ink">{accepted ? 'Added to Playlist!' : 'Curators Passed'}</h3>
      {accepted ? (
        <>
          <p class="mt-1 break-words">
            {isReleased(song)
              ? sentence`"${song.title}" is now on ${playlist.name}.`
              : sentence`"${song.title}" will be on ${playlist.name} as soon as it's out.`}
          </p>
          <Lift weekly={verdict.boost} weeks={verdict.weeks} />
          <p class="text-small">Streams will grow naturally</p>
        </>
      ) : (
        <>
          <p class="mt-1 font-[620] text-ink">"{verdict.reason}"</p>
          <p class="mt-3 text-small">Try improving your quality or buzz before pitching again.</p>
        </>
      )}
    </div>
  );
}

/**
 * One week and several weeks have a whole sentence each, so that no translation has to be pieced
 * together. The amount goes into either of them as a bold element.
 */
function Lift({ weekly, weeks }: { weekly: number; weeks: number }) {
  const lift = <b>+{formatCompact(weekly)}/week</b>;
  return (
    <p class={css.lift}>
      {weeks === 1
        ? sentence`Up to ${lift} discovery for 1 week while featured`
        : sentence`Up to ${lift} discovery for ${weeks} weeks while featured`}
    </p>
  );
}
