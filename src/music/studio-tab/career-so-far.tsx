/*
 * Sums up the career on one card and follows it with the best album and the most streamed songs.
 * The numbers are worked out by the functions of career-figures on each render, and the components
 * here format them and link to other screens. The album and the song list appear independently of
 * each other, and the empty state needs both to be missing.
 */
import { counted } from '../../common/counted';
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { SongVerdict } from '../../sim/model/song-verdict';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { SectionTitle } from '../../ui/section-title';
import { kindAndGenre, OwnSong } from '../catalog/own-song';
import { careerFigures, type TopAlbum, topAlbum, topTen } from './career-figures';

/** Totals of the career, and its best songs and albums. */
export function CareerSoFar() {
  // Tracks and albums count released work only. Songs with `physicalOnly` that aren't released are
  // left out of the vault too, so tracks and vault together can be fewer than all songs.
  const { streams, earnings, tracks, albums, inVault } = careerFigures();
  // Null without a released project. Albums are compared by the released songs that
  // ownSongsByAlbum files under them, but the result carries the totals of everything in
  // projectAllTracks. The streams on the card can therefore differ from those that decided the
  // winner.
  const best = topAlbum();
  // All songs can be passed, as topTen drops the unreleased ones itself. With only 4 released
  // songs the list has 4 rows, and the number beside the fixed title is 4.
  const top = topTen(state.songs);
  return (
    <>
      <SectionTitle title="Your music so far" />
      <section class="card">
        <div class="grid grid-cols-[11fr_9fr] gap-3">
          <div class="min-w-0">
            <p class="label mb-2">Lifetime Streams</p>
            <Figure size={34} id="studio-stat-streams">
              {formatCompact(streams)}
            </Figure>
          </div>
          <div class="min-w-0">
            <p class="label mb-2">Gross Earnings</p>
            <Figure size={34} id="studio-stat-earnings">
              {formatMoney(earnings)}
            </Figure>
          </div>
        </div>
        <p id="studio-stat-meta" class="small mt-3">
          {formatNumber(tracks)} Tracks Released • {formatNumber(albums)} Albums Released •{' '}
          {formatNumber(inVault)} in Vault
        </p>
        <Doors />
      </section>
      {best && <BestAlbum best={best} />}
      {top.length > 0 && (
        <>
          <SectionTitle title="Top 10 Tracks" aside={top.length} />
          <ol aria-label="Top 10 Tracks">
            <Growing onePhone={2}>
              {top.map((song, place) => (
                <li key={song.id}>
                  <OwnSong
                    song={song}
                    rank={place + 1}
                    hasMedals
                    tag={
                      <span class="max-w-[70%] shrink-0 truncate [font-stretch:80%]">
                        <SongVerdict song={song} />
                      </span>
                    }
                    line={`${formatCompact(song.streams)} streams · ${kindAndGenre(song)}`}
                    trailing={undefined}
                    chevron
                  />
                </li>
              ))}
            </Growing>
          </ol>
        </>
      )}
      {!best && top.length === 0 && (
        <div class="mt-2.5">
          <EmptyState isFramed icon="music" title="No released music yet. Create a track to get started." />
        </div>
      )}
    </>
  );
}

/**
 * The name is the label and also the key of its button, so two doors can't share one. Each `open`
 * is wrapped in a function to make it wait for the tap.
 */
const DOORS: readonly [name: string, icon: string, act: () => void][] = [
  ['Released', 'record-vinyl', () => open('showReleasedScreen')],
  ['Unreleased', 'box-archive', () => open('showUnreleasedScreen')],
  ['Discography', 'layer-group', () => open('discography')],
  ['Value', 'sack-dollar', () => open('catalog')],
  ['Security', 'shield-halved', () => open('openSecurityMenu')],
];

/**
 * CareerSoFar uses this although it is defined further down. That works because the constant is
 * read only on rendering, after the module has loaded.
 */
const Doors = () => (
  <nav
    aria-label="Your music"
    class="-mx-1.5 mt-3.5 flex flex-wrap gap-x-1 gap-y-3 border-line border-t pt-3.5"
  >
    {DOORS.map(([name, icon, act]) => (
      <button
        key={name}
        type="button"
        class="flex flex-1 flex-col items-center gap-1.5 active:opacity-60"
        onClick={act}
      >
        <span class="grid size-11 place-items-center rounded-full bg-violet-soft text-[16px] text-violet-pale">
          <Icon name={icon} />
        </span>
        <span class="bar-text font-[620] text-[11px] text-ink-2 [font-stretch:88%]">
          {inSense(name, 'several')}
        </span>
      </button>
    ))}
  </nav>
);

/**
 * The track count and the streams are the totals made by topAlbum. Only the id, title and cover
 * are read from the album itself.
 */
function BestAlbum({ best: { album, tracks, streams } }: { best: TopAlbum }) {
  const { id, title, coverArt } = album;
  // A cover is drawn twice: blurred as a backdrop, with an empty `alt` because it is decoration,
  // and sharp in front. `isolate` gives the button its own stacking context, so the backdrop with
  // its negative z-index stays above the button's gradient instead of slipping behind it. Without
  // a cover, only the disc icon is shown.
  return (
    <button
      type="button"
      class="relative isolate mt-3 flex w-full items-center gap-3.5 overflow-hidden rounded-card border border-line bg-gradient-to-br from-[#2a1c40] to-stage p-3.5 text-left active:opacity-80"
      onClick={() => open('showProjectDetails', { id })}
    >
      {coverArt && (
        <img
          src={coverArt}
          alt=""
          loading="lazy"
          class="fills-frame picture-glow -z-10 scale-125 opacity-45 blur-xl brightness-75"
        />
      )}
      {coverArt ? (
        <Cover src={coverArt} size={68} radius={12} />
      ) : (
        <span class="grid size-17 shrink-0 place-items-center rounded-[12px] bg-black/40 text-[26px] text-ink-2">
          <Icon name="compact-disc" />
        </span>
      )}
      <span class="min-w-0 flex-1">
        <span class="inline-block rounded-full bg-gold px-2 py-1 font-[740] text-[10px] text-night leading-none">
          Top Album
        </span>
        <span dir="auto" class="mt-1.5 line-clamp-2 break-words font-[720] text-[17px] leading-tight">
          {title || 'Untitled'}
        </span>
        <span class="small mt-0.5 block">
          {counted(tracks, 'track')} · {formatCompact(streams)} streams
        </span>
      </span>
      <Icon name="chevron-right" class="-mr-1 text-[11px] text-ink-3" />
    </button>
  );
}
