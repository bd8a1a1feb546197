/*
 * Draws an artist's page by name alone: header, popular songs, shelves of albums and singles, a
 * card about them and related artists. Its data comes from three sources. artistFigures gives the
 * partly random numbers, generateNPCDiscography the releases, and CHART_DATA tells which songs can
 * be opened. Visits from here lead to charted songs, through the play list, or to the page of a
 * related artist; the rows and shelves of releases only show what there is.
 */
import { useState } from 'preact/hooks';
import { CHART_DATA } from '../../../core/chart-world';
import { formatCompact } from '../../../core/format';
import { isLetterPicture } from '../../../core/letter-picture';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { Below } from '../../../ui/growing';
import { BarButton } from '../../../ui/picture-bar';
import { generateNPCDiscography, type NpcRelease } from '../../../world/artists/discography';
import { ActionButton, PillButton, PlayList } from '../pieces/buttons';
import { CoverCard } from '../pieces/cover-card';
import { PageHeader } from '../pieces/page-header';
import { Heading, Shelf } from '../pieces/shelf';
import { TrackRow } from '../pieces/track-row';
import { visit } from '../way';
import { artistFigures } from './any-artist';
import css from './artist.module.css';
import { Verified } from './my-header';

/** The page of any artist with music on Soundify. */
export function AnyArtistPage({ name }: { name: string }) {
  // The function form runs artistFigures on the first render only; called directly, it would draw
  // new listeners and a new rank whenever the page is drawn. The figures belong to the name of
  // that first render, so another artist needs a newly mounted page.
  const [{ picture, listeners, followers, isVerified, rank, related }] = useState(() => artistFigures(name));
  // The singles serve three places: the popular list, the play list and the shelf of up to eight.
  // The popular songs therefore appear again at the start of that shelf.
  const { albums, singles } = generateNPCDiscography(name);
  // A set makes the test for each popular song a single lookup. If only the second and fourth of
  // five are charted, all five get a row but the play list holds just those two.
  const onCharts = new Set(CHART_DATA.songs.map(({ id }) => id));
  // The order is taken over as given, without sorting by streams, and the place shown is the
  // position in this list. With fewer than five, Below is told that it's near, as the shelves then
  // begin higher up on the page.
  const popular = singles.slice(0, 5);
  return (
    <>
      <PageHeader
        title={name}
        look="photo"
        picture={picture}
        trailing={<BarButton label="Artist options" icon="ellipsis" />}
        kicker={isVerified && <Verified>Verified Artist</Verified>}
      >
        <b class="text-ink">{formatCompact(listeners)}</b> monthly listeners
      </PageHeader>
      <div class={css.actions}>
        <PillButton>Follow</PillButton>
        <ActionButton label="More" icon="ellipsis" />
        <span class="ml-auto" />
        {/* Only songs on the charts have a page of their own. */}
        <PlayList songs={popular.filter(({ id }) => onCharts.has(id)).map(({ id }) => ['song', { id }])} />
      </div>
      <Heading>Popular</Heading>
      {popular.map(({ id, title, cover, explicit, streams }, place) => (
        <TrackRow
          key={id}
          place={place + 1}
          marksFirst
          title={title}
          cover={cover}
          isExplicit={explicit}
          line={formatCompact(streams)}
        />
      ))}
      <Below isNear={popular.length < 5}>
        <Works title="Albums" note="See discography" works={albums} />
        <Works title="Singles & EPs" note="See all" works={singles.slice(0, 8)} />
        <Heading>About</Heading>
        <div class="px-edge">
          <div class={`${css.photoCard} ${css.about}`}>
            <div class={css.photo}>
              <img
                src={picture}
                alt=""
                draggable={false}
                class={isLetterPicture(picture) ? css.letter : ''}
              />
            </div>
            <p class="mt-auto font-[700] text-[16px]">{formatCompact(followers)} followers</p>
            <p class="mt-2 text-[14px] text-ink-2 leading-snug">
              {sentence`${name} is one of the most-streamed artists on Soundify with over ${formatCompact(listeners)} monthly listeners. Their unique sound continues to dominate charts worldwide.`}
            </p>
            <p class="mt-3 flex items-center gap-2 font-[700] text-[13px]">
              <span class={css.pulse} />
              Soundify #{rank} Artist
            </p>
          </div>
        </div>
        <Shelf title="Fans Also Like">
          {related.map((artist) => (
            <CoverCard
              key={artist.name}
              title={artist.name}
              line="Artist"
              cover={artist.pic}
              round
              onClick={() => visit('artist', { name: artist.name })}
            />
          ))}
        </Shelf>
      </Below>
    </>
  );
}

/** Records of other artists have no page, so they can't be opened. */
function Works({ title, note, works }: { title: string; note: string; works: readonly NpcRelease[] }) {
  // Without this an artist who has only singles would get an empty Albums shelf with its heading.
  if (works.length === 0) return null;
  // The cards are plain boxes without a click handler, and the shelf gets a `note` to show where
  // others get an `action` to run.
  return (
    <Shelf title={title} note={note} onlyShows>
      {works.map(({ id, title, cover, year, type }) => (
        <div key={id} class={css.work}>
          <Cover src={cover} size="100%" radius={6} />
          <p dir="auto" class="mt-2 truncate font-[620]">
            {title}
          </p>
          <p class="text-[12px] text-ink-2">
            {year} · {type}
          </p>
        </div>
      ))}
    </Shelf>
  );
}
