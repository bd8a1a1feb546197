/*
 * Shows the curators' verdict in one of two modals. A verdict carries ids instead of objects, so
 * the song and the playlist are looked up when it is shown. `accepted` then picks the modal: the
 * good news needs both of them, the bad news only the reason.
 */
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { showModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { type PulsePlaylist, pulsePlaylistWith } from '../playlists.data';
import look from '../pulse.module.css';
import type { PulseVerdict } from './pitch';
import css from './pitch.module.css';

/** Tells what the curators said. */
export function showVerdict(verdict: PulseVerdict): void {
  const [song, playlist] = [songWith(verdict.songId), pulsePlaylistWith(verdict.playlistId)];
  // Applies to rejections as well: without its song or playlist, no verdict is shown.
  if (!song || !playlist) return;
  if (verdict.accepted) showModal('Pitch Accepted! ✨', Accepted, { song, playlist });
  else showModal('Pitch Rejected ❌', Rejected, { reason: verdict.reason });
}

/**
 * The number on the sticker is fixed text, so it has to be changed by hand if `judge` adds another
 * number of streams.
 */
const Accepted = ({ song, playlist }: { song: Song; playlist: PulsePlaylist }) => (
  <div class={`text-center ${look.look}`}>
    <span class={css.check}>
      <Icon name="check" />
    </span>
    <h3 class={`${look.loud} text-[26px] text-ink`}>Added to Pulse!</h3>
    <p class="mt-3 break-words">
      {sentence`"${<bdi>{song.title}</bdi>}" is now featured on ${<b class="text-ink">{playlist.name}</b>}.`}
    </p>
    <span class={`${look.sticker} ${css.boost}`}>+60k Streams Boost</span>
  </div>
);

/**
 * The reason stands in quotation marks as the curators' own words. The advice below it is the same
 * for every reason.
 */
const Rejected = ({ reason }: { reason: string }) => (
  <div class={`text-center ${look.look}`}>
    <h3 class={`${look.loud} mt-3 text-[26px] text-ink`}>Curators Passed</h3>
    <p class="mt-3 font-[620] text-ink">"{reason}"</p>
    <p class="mt-4 text-small">
      Try improving your track quality or gaining more Buzz before pitching to this level again.
    </p>
  </div>
);
