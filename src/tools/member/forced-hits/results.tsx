/*
 * What the player sees after a forced hit or a forced album. Both parts get an id, look the record
 * up when they are drawn, and show nothing if it can't be found. The projected streams come from
 * the record itself, so they must be written there before these are drawn. The buttons close the
 * modal before they open another screen.
 */
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { sentence } from '../../../i18n/sentence';
import { projectWith, songWith } from '../../../music/catalog/find';
import { ownSongsOf } from '../../../music/catalog/tracks';
import { closeModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { FactTile } from '../../../ui/fact-tile';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';

/**
 * The number of fans is handed in because the song doesn't tell it, while the streams are read
 * from _lastForceBoost. A song without that field shows +0.
 */
export function ForcedHit({ id, fans }: { id: number; fans: number }) {
  const song = songWith(id);
  if (!song) return null;
  // The modal goes first, so that the song's screen isn't opened beneath it.
  const see = () => {
    closeModal();
    open('showSongDetails', { id });
  };
  return (
    <div class="text-center">
      <div class="grid justify-center">
        <Cover src={song.coverArt} size={132} />
      </div>
      <p class="title mt-3 text-ink">🚀 Global Phenomenon</p>
      <p class="mt-1 mb-4">{sentence`"${song.title}" shattered streaming records within hours.`}</p>
      <div class="mb-4 grid grid-cols-2 gap-2 text-left text-ink">
        <FactTile
          label="Projected First Week"
          figure={`+${formatCompact(song._lastForceBoost ?? 0)}`}
          note="streams"
        />
        <FactTile label="New Fans" figure={`+${formatCompact(fans)}`} note="already yours" />
      </div>
      <MainButton onClick={see}>See the song</MainButton>
    </div>
  );
}

/**
 * The million fans and the five million dollars are fixed words in the text, not read from the
 * album. Whoever changes the reward has to change them here, too.
 */
export function ForcedAlbum({ id }: { id: number }) {
  const album = projectWith(id);
  if (!album) return null;
  const tracks = ownSongsOf(album).length;
  // Makes a click handler out of a way to go. The outer call runs while drawing, and the modal
  // closes only when the inner function is called by a tap.
  const goTo = (way: () => void) => () => {
    closeModal();
    way();
  };
  return (
    <div class="text-center">
      <div class="grid justify-center">
        <Cover src={album.coverArt} size={132} />
      </div>
      <p class="title mt-3 text-balance text-ink">💿 {sentence`"${album.title}" is #1`}</p>
      <p class="mt-2 mb-4 text-balance">
        Certified Platinum · {tracks === 1 ? '1 track' : `${tracks} tracks`} prepared ·{' '}
        {formatCompact(album.projectedFirstWeekStreams ?? 0)} projected first week · +1M fans · +$5M
      </p>
      <div class="grid gap-2">
        <MainButton onClick={goTo(() => open('showProjectDetails', { id }))}>See the album</MainButton>
        <PlainButton onClick={goTo(() => open('openMembershipHub', { tab: 'premium' }))}>
          Back to VIP Dashboard
        </PlainButton>
      </div>
    </div>
  );
}
