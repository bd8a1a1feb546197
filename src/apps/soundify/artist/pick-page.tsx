/*
 * Lets the player pin one of their songs or albums, or remove the pin. Songs and albums go into
 * one search and are split again into two lists of what was found. Each row is marked if it is the
 * current pick, and tapping it calls pin, which stores the choice through selectSoundifyArtistPick
 * and leaves the page.
 */
import { Searchable } from '../../../music/catalog/searchable';
import { goBack } from '../../../shell/router/path';
import { LongList } from '../../../ui/long-list';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { Heading } from '../pieces/shelf';
import css from './artist.module.css';
import { hasPick, isPicked, selectSoundifyArtistPick } from './artist-pick';
import { pickType } from './pick-section';
import { RELEASE_HEIGHT, ReleaseRow } from './release-row';
import { ofAlbum, ofSong, type Release, shownAlbums, shownSongs } from './releases';

/** Where the player chooses the release at the top of their page. */
export function PickPage() {
  // Hidden works aren't offered.
  const works = [...shownSongs(), ...shownAlbums()];
  return (
    <>
      <div class={css.head}>
        <ScreenHeader title="Artist Pick" onBack={goBack} backLabel="Back to artist profile" />
      </div>
      <div class="px-edge pt-2">
        <h2 class="font-[760] text-[24px] leading-tight">Choose your pick</h2>
        <p class="mt-1.5 text-ink-2">Pin one released track or project to your Soundify artist profile.</p>
      </div>
      {works.length === 0 && (
        <p class="px-edge py-8 text-ink-2">Release a song or album to choose an Artist Pick.</p>
      )}
      <Searchable works={works} label="Search your releases" class="px-edge">
        {(found) => {
          // Only albums have a songs field, so it tells the two kinds apart. Returning an empty
          // array drops a work, and any other is turned into a Release in the same step.
          const songs = found.flatMap((work) => ('songs' in work ? [] : ofSong(work)));
          const albums = found.flatMap((work) => ('songs' in work ? ofAlbum(work) : []));
          return (
            <>
              {songs.length > 0 && <Options title="Songs" releases={songs} />}
              {albums.length > 0 && <Options title="Albums & EPs" releases={albums} />}
            </>
          );
        }}
      </Searchable>
      {hasPick() && (
        <div class="px-edge pt-4">
          <PlainButton onClick={() => pin(null)}>Remove current pick</PlainButton>
        </div>
      )}
    </>
  );
}

/**
 * The page stays open if the choice is refused, which happens when the work isn't released. Null
 * is always accepted, so removing the pick also goes back.
 */
function pin(release: Release | null): void {
  if (selectSoundifyArtistPick(release)) goBack();
}

/**
 * Both lists use the same rows. LongList is told the height of a row, so RELEASE_HEIGHT has to
 * match what ReleaseRow draws.
 */
function Options({ title, releases }: { title: string; releases: readonly Release[] }) {
  return (
    <section>
      <Heading>{title}</Heading>
      <LongList
        items={releases}
        rowHeight={RELEASE_HEIGHT}
        keyOf={({ work }) => work.id}
        label={title}
        row={(release) => (
          <ReleaseRow
            release={release}
            line={pickType(release, 'Album track')}
            isChosen={isPicked(release)}
            onClick={() => pin(release)}
          />
        )}
      />
    </section>
  );
}
