import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { livingSong } from '../../../music/catalog/find';
import { closeModal, showWhenFree } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { WideButton } from '../../../ui/wide-button';
import { type PulsePlaylist, pulsePlaylistWith } from '../playlists.data';
import look from '../pulse.module.css';
import type { Objection } from './odds';
import type { Gain, PulseVerdict } from './pitch';
import css from './pitch.module.css';

/** Tells what the curators said, and what it brought. */
export function showVerdict(verdict: PulseVerdict): void {
  const [song, playlist] = [livingSong(verdict.songId), pulsePlaylistWith(verdict.playlistId)];
  const title = verdict.accepted ? 'Pitch Accepted! ✨' : 'Pitch Rejected ❌';
  if (song && playlist) showWhenFree(title, VerdictCard, { verdict, song, playlist });
}

interface VerdictCardProps {
  verdict: PulseVerdict;
  song: Song;
  playlist: PulsePlaylist;
}

function VerdictCard({ verdict, song, playlist }: VerdictCardProps) {
  return (
    <div class={`text-center ${look.look}`}>
      <div class="mx-auto my-3 w-fit">
        <Cover src={song.coverArt} size={120} radius={0} />
      </div>
      <h3 class={`${look.loud} text-[26px] text-ink`}>
        {verdict.accepted ? 'Added to Pulse!' : 'Curators Passed'}
      </h3>
      {verdict.accepted ? (
        <>
          <p class="mt-3 break-words">
            {sentence`"${<bdi>{song.title}</bdi>}" is now featured on ${<b class="text-ink">{playlist.name}</b>}.`}
          </p>
          <Gains gain={verdict.gain} isOut={isReleased(song)} />
        </>
      ) : (
        <>
          <p class="mt-2 break-words">
            {sentence`"${<bdi>{song.title}</bdi>}" isn't on ${<b class="text-ink">{playlist.name}</b>}.`}
          </p>
          <Objections objections={verdict.objections} />
        </>
      )}
      <div class="mt-5">
        <WideButton look={look.button!} onClick={closeModal}>
          {verdict.accepted ? 'Turn it up' : 'Got it'}
        </WideButton>
      </div>
    </div>
  );
}

const Gains = ({ gain: { fans, listeners }, isOut }: { gain: Gain; isOut: boolean }) => (
  <p class={css.gains}>
    {listeners > 0 && (
      <span class={look.sticker}>
        {isOut
          ? sentence`+${formatCompact(listeners)} streams`
          : sentence`${formatCompact(listeners)} waiting for it`}
      </span>
    )}
    {fans > 0 && (
      <span class={`${look.sticker} ${look.pink}`}>
        {fans === 1 ? '+1 fan' : sentence`+${formatCompact(fans)} fans`}
      </span>
    )}
  </p>
);

const Objections = ({ objections }: { objections: readonly Objection[] }) =>
  objections.length > 0 ? (
    objections.map(({ said, fact }) => (
      <p key={fact} class="mt-3">
        {said && <b class="block text-ink">"{said}"</b>}
        {fact}
      </p>
    ))
  ) : (
    <p class="mt-3">They liked it, but another song got the spot.</p>
  );
