/*
 * Lets the player fill a label album with tracks by other artists. Taps on the cards and on the
 * fill button go to the functions in contributions, and the results come back through choices,
 * which redraws the step. The track list is then derived again from the draft and those
 * contributions, and feeds both the share and the list at the bottom. Artists who are no longer on
 * the roster get a card as long as they have tracks.
 */
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { useLive } from '../../../ui/use-live';
import { getProjectConstraints } from '../../catalog/track-range';
import type { ProjectDraft } from '../draft';
import { choices, laLabel } from './choices';
import { contributionOf, laAutoFill, laToggleContributor, laToggleJoint } from './contributions';
import type { LabelArtist } from './labels';
import { RunningTracklist } from './running-tracklist';
import { laNpcTrackCount, laTotalTracks, laTracklist, laYourShare } from './tracklist';

interface OfAlbum {
  album: ProjectDraft;
}

/** The step in which artists of the label are added. */
export function RosterStep({ album }: OfAlbum) {
  // Contributions aren't part of the album prop, so the step has to follow choices to show a tap.
  // It stands before the early return because hooks must run on every render.
  useLive(choices);
  const label = laLabel();
  if (!label) {
    return (
      <EmptyState icon="building" title="No label selected">
        Go back and pick one.
      </EmptyState>
    );
  }
  // Worked out once for both the share and the running list, so that the two agree.
  const tracks = laTracklist(album);
  // Joint tracks count as the player's. With 3 own songs, 1 joint track and 2 by others, the share
  // is 4 of 6, or 67%, which is past the 60 that highlights the tile.
  const share = laYourShare(tracks);
  return (
    <>
      <Heading album={album} />
      <div class="grid grid-cols-3 gap-2 py-4">
        <FigureTile label="Your tracks" figure={album.songs.length} />
        <FigureTile label={inSense('Roster', 'their tracks')} figure={laNpcTrackCount()} />
        <FigureTile label="Your share" figure={`${share}%`} tone={share >= 60 ? 'text-violet-light' : ''} />
      </div>
      <PlainButton icon="wand-magic-sparkles" onClick={() => laAutoFill(album)}>
        Let A&R fill the rest
      </PlainButton>
      {label.roster.length === 0 && (
        <EmptyState icon="user-group" title="No other artists">
          {sentence`Sign someone to ${label.name} first.`}
        </EmptyState>
      )}
      <ul class="grid grid-cols-1 gap-2 pt-3">
        {[...label.roster, ...formerArtists(label.roster)].map((artist) => (
          <ArtistCard key={artist.name} album={album} artist={artist} />
        ))}
      </ul>
      <RunningTracklist tracks={tracks} />
    </>
  );
}

/**
 * Measures the total against the minimum only, while the maximum appears just in the text. With a
 * minimum of 7, a total of 5 reads 5/7 in the "down" colour, and 7/7 is the first in the "up"
 * colour.
 */
function Heading({ album }: OfAlbum) {
  const { min, max } = getProjectConstraints(album.albumType);
  const total = laTotalTracks(album);
  return (
    <header class="flex items-start gap-3 pt-4">
      <div class="min-w-0 flex-1">
        <p class="label">The roster</p>
        <h2 class="title mt-0.5">Who is on it</h2>
        <p class="small mt-1">
          {min}–{max} tracks. Tap an artist to give them 1, 2 or 3 songs. Tap again past 3 to remove them.
        </p>
      </div>
      <p class={`figure text-[26px] ${total >= min ? 'text-up' : 'text-down'}`}>
        {total}
        <span class="text-[15px]">/{min}</span>
      </p>
    </header>
  );
}

/** Artists who have left the label but still have tracks on the album, so that the player can remove them. */
const formerArtists = (roster: readonly LabelArtist[]): LabelArtist[] =>
  choices.value.contributions
    .filter(({ artist, tracks }) => tracks > 0 && !roster.some(({ name }) => name === artist))
    .map(({ artist }) => ({ name: artist, img: '', genre: 'Not on this label', power: 50 }));

/**
 * Serves current and former artists alike. Everything is looked up by name, which is also the key
 * in the list, and former artists are those whose name isn't on the roster, so the two groups
 * can't clash. The count is there twice: as hidden text for screen readers and as the round badge,
 * which is hidden from them.
 */
function ArtistCard({ album, artist: { name, img, genre, power } }: OfAlbum & { artist: LabelArtist }) {
  // isJoint affects the artist's first track only, however many there are: with 3 tracks, the
  // first is credited to both and the other two to the artist alone. That is why its button
  // appears only once there is a track.
  const { tracks, isJoint } = contributionOf(name);
  const isOn = tracks > 0;
  return (
    <li class={`rounded-tile border p-3 ${isOn ? 'border-violet bg-violet-soft' : 'border-line bg-stage'}`}>
      <div class="relative flex items-center gap-3">
        <Avatar name={name} picture={img} size={46} />
        <button
          type="button"
          class="row-button min-w-0 flex-1"
          onClick={() => laToggleContributor(album, name)}
        >
          <span dir="auto" class="block truncate leading-[1.2] font-[640]">
            {name}
          </span>
          <span class="small block truncate">
            {genre} · strength {power}
          </span>
          <span class="sr-only">{isOn ? `, ${tracks} on the album` : ', add'}</span>
        </button>
        <span
          aria-hidden="true"
          class={`figure grid size-9 shrink-0 place-items-center rounded-full text-[17px] ${isOn ? 'bg-violet text-white' : 'bg-riser text-ink-2'}`}
        >
          {isOn ? tracks : <Icon name="plus" class="text-[13px]" />}
        </span>
      </div>
      {isOn && (
        <button
          type="button"
          aria-pressed={isJoint}
          class={`finger mt-2.5 ml-[58px] flex h-8 items-center gap-2 rounded-full px-3 text-[13px] font-[640] ${isJoint ? 'bg-violet text-white' : 'bg-riser text-violet-pale'}`}
          onClick={() => laToggleJoint(name)}
        >
          <Icon name={isJoint ? 'check' : 'microphone-lines'} class="text-[12px]" />
          {isJoint ? 'You are on their track' : 'Add yourself to one'}
        </button>
      )}
    </li>
  );
}
