/*
 * Shows one catalogue item in full, with its cover, artist, facts and tracks, and offers a single
 * main action that turns it into a draft. What is shown about the item comes from the prop, while
 * the kind, the status line and the progress of the cover download come from the shared finder
 * state. The page writes nothing itself: going back, closing and using the item are all handed to
 * functions of the finder. The player's saved drafts are read just to word the button and a
 * warning about what would be replaced. If the item has no usable picture, a cover drawn from its
 * details takes its place.
 */
import { useMemo } from 'preact/hooks';
import { counted } from '../../common/counted';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Avatar } from '../../ui/avatar';
import { CloseButton } from '../../ui/close-button';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { useLive } from '../../ui/use-live';
import { WorkHero, WorkPage } from '../../ui/work-page';
import { SourceTracks } from '../catalog/import-source';
import { minutes } from '../catalog/minutes';
import type { CatalogueItem } from './catalogue-item';
import { isPicture } from './covers';
import { backToResults, closeFinder, finder, useChosen } from './finder';
import { generatedCover } from './placeholder-cover';

/** A preview of the song or album that the player would start from. */
export function Review({ item }: { item: CatalogueItem }) {
  // These belong to the finder's current choice and not to the item, so the page relies on both
  // describing the same work. With another kind, the wrong draft would be checked below and the
  // wrong fact shown.
  const { kind, status, cover } = useLive(finder);
  const { title, artist, artistCountry, artistNote, tracks } = item;
  // Drawing is repeated when the id changes, not on each render. A change to other fields of an
  // item with the same id doesn't draw the cover again.
  const drawn = useMemo(() => drawnCover(item), [item.id]);
  const isSong = kind === 'song';
  // A generated cover can itself be a picture in coverArt, so the flag has to be checked too. The
  // result decides whether the alternative text speaks of cover art or of a placeholder.
  const isReal = isPicture(item.coverArt) && !item.coverGenerated;
  // Songs and albums have separate drafts, and the one of the same kind is looked at. An
  // unfinished album doesn't cause a warning when a song is chosen.
  const replaces = (isSong ? state.songCreationDraft : state.projectCreationDraft) !== undefined;
  // The song button itself says that a draft gets replaced. The album button gives the number of
  // tracks instead, so for albums the notice at the end of the page is what tells the player.
  const use = isSong
    ? replaces
      ? 'Replace draft & use this song'
      : 'Use this song as a draft'
    : `Use album + ${counted(tracks.length, 'track')}`;
  // While this holds, the main button has no action, so the item can't be used before its cover
  // download has ended. If the cover is missing, the button is named as a retry but runs the same
  // function as otherwise.
  const wait = cover === 'on its way';
  return (
    <WorkPage
      cover={isPicture(item.coverArt) ? item.coverArt : drawn}
      bar={
        <header class="bar-text flex min-h-[52px] items-center justify-between gap-3 px-edge pt-[max(env(safe-area-inset-top),12px)]">
          <Pill onClick={backToResults}>← Back to results</Pill>
          <CloseButton label="Close Auto Music" onClick={closeFinder} />
        </header>
      }
      actions={[
        {
          name: wait ? 'Saving cover for offline use…' : cover === 'missing' ? 'Retry cover download' : use,
          run: wait ? undefined : useChosen,
          isMain: true,
        },
      ]}
    >
      <WorkHero
        title={title}
        cover={isPicture(item.coverArt) ? item.coverArt : drawn}
        alt={isReal ? sentence`${title} cover art` : sentence`${title} generated placeholder cover`}
        instead={<Icon name="music" />}
        badge={<p class="label">{isSong ? 'REAL SONG' : 'REAL RELEASE'}</p>}
      >
        <p role="status" class="small mt-2">
          {status}
        </p>
      </WorkHero>
      <section class="card mt-4 flex items-center gap-3">
        <Avatar name={artist} />
        <div class="min-w-0">
          <p dir="auto" class="break-words font-[640] leading-tight">
            {artist}
          </p>
          <p class="small">
            {[artistCountry, artistNote].filter(Boolean).join(' · ') || 'Catalogue artist credit'}
          </p>
        </div>
      </section>
      <Facts item={item} isSong={isSong} />
      {tracks.length > 0 && (
        <>
          <SectionTitle title={`Tracklist · ${tracks.length}`} />
          <SourceTracks tracks={tracks} />
        </>
      )}
      <p class="small mt-4">
        {isSong
          ? 'This creates an editable game draft using the cover and catalogue details. No original audio, lyrics, streams, or artist identity are imported.'
          : `This adds up to ${counted(tracks.length, 'unreleased track')} to your album draft using the titles above. No original audio or lyrics are imported; the game credits your artist.`}{' '}
        If the original cover is unavailable, Auto Music creates a clearly editable placeholder so your
        artwork never appears blank offline.
      </p>
      {replaces && (
        <p class="mt-3 rounded-tile bg-riser p-3 text-[13px] text-verdict-modest">
          {isSong
            ? 'You have a saved song draft. Choosing this song will replace that unfinished draft.'
            : 'You have an unfinished album. Choosing this release will replace it.'}
        </p>
      )}
    </WorkPage>
  );
}

function Facts({ item, isSong }: { item: CatalogueItem; isSong: boolean }) {
  // The last fact depends on the kind: a song has its duration there and an album its label, so
  // the grid has five entries either way.
  const facts = [
    ['Release date', item.date],
    ['Format', item.type],
    ['Genre', item.genre],
    ['Release country', item.country],
    isSong ? ['Duration', minutes(item.length)] : ['Label', item.label],
  ];
  // The names serve as keys and must stay distinct. An empty value is shown as a dimmed "Not
  // listed", so the entry keeps its place in the grid.
  return (
    <dl class="card mt-2.5 grid grid-cols-2 gap-x-3 gap-y-3.5">
      {facts.map(([name, value]) => (
        <div key={name} class="min-w-0">
          <dt class="label">{name}</dt>
          <dd dir="auto" class={`mt-1 break-words font-[620] ${value ? '' : 'text-ink-3'}`}>
            {value || inLanguage('Not listed')}
          </dd>
        </div>
      ))}
    </dl>
  );
}

/** A drawn cover, shown until the real one has loaded. */
function drawnCover(item: CatalogueItem): string | null {
  // This runs while the page renders, so an error in drawing would otherwise take the whole
  // preview down with it.
  try {
    return generatedCover(item);
  } catch {
    // With null, the page goes without a cover, and the hero has the music icon to show instead.
    return null;
  }
}
