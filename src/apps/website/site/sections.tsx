/*
 * Draws the parts of the artist's site that come below its hero and figures, one component for
 * each. The page hands them the Site that siteNow has read, or a song or label out of it, while
 * Skills and a few fallbacks read the career's state directly. Most of them put their content into
 * Part, which gives them a common frame and heading. Albums, Merch and Videos draw nothing when
 * their list is empty, so the page can place them by the player's choice of sections alone.
 */
import type { ComponentChildren } from 'preact';
import { capitalised, formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { LabelDeal } from '../../../core/record/business';
import type { MerchItem } from '../../../core/record/merch';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { MerchType } from '../../../data/merch-types';
import { inSense, textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { newestAlbums, type Site, siteSkills, topSongs } from './site';
import css from './site.module.css';

interface PartProps {
  overline?: string;
  title: string;
  aside?: string;
  children: ComponentChildren;
}

/**
 * An overline or aside that is missing or empty leaves no element behind. Label, for example,
 * passes a title only.
 */
const Part = ({ overline, title, aside, children }: PartProps) => (
  <section class={css.part}>
    {overline && <p class={css.overline}>{overline}</p>}
    <header>
      <h2>{title}</h2>
      {aside && <span class={css.faint}>{aside}</span>}
    </header>
    {children}
  </section>
);

/**
 * Just a sign: the span has no handler, so a tap on it starts no music.
 */
const Play = () => (
  <span class={css.play}>
    <Icon name="play" />
  </span>
);

interface SongCoverProps {
  song: Song;
  size: number;
  /** Shown if there is no cover. */
  instead?: ComponentChildren;
}

/**
 * An empty coverArt counts as no cover. The sign drawn instead grows with the space: its font is
 * 0.4 of the width, so a size of 84 gives 33.6px.
 */
const SongCover = ({ song, size, instead = <Icon name="music" /> }: SongCoverProps) =>
  song.coverArt ? (
    <Cover src={song.coverArt} size={size} />
  ) : (
    <span class={css.noCover} style={{ width: `${size}px`, fontSize: `${size * 0.4}px` }}>
      {instead}
    </span>
  );

/**
 * A song without a genre of its own takes the artist's. That can be empty too, which is why Latest
 * filters its parts before it joins them: no separator is left hanging.
 */
const genreOf = ({ genre }: Song): string => genre || state.genre;

/**
 * The page passes the first of the site's songs, and does so even if the music section is switched
 * off.
 */
export const Latest = ({ song }: { song: Song }) => (
  <section class={css.part}>
    <p class={css.overline}>Latest Release</p>
    <div class={css.latest}>
      <SongCover song={song} size={84} />
      <span>
        <b class={css.tag}>New</b>
        <span dir="auto" class={css.songTitle}>
          {song.title}
        </span>
        <span class={css.faint}>
          {[sentence`${formatCompact(song.streams)} streams`, genreOf(song)].filter(Boolean).join(' · ')}
        </span>
      </span>
      <Play />
    </div>
  </section>
);

export function Music({ site }: { site: Site }) {
  // At most eight songs, sorted by streams in a copy, so the order of site.songs stays as it was
  // for the rest of the page.
  const top = topSongs(site);
  // The best song is shown twice: in the large box, and again as number 1 of the list below.
  const [best] = top;
  // Counts all released songs, not just the listed ones: with ten of them the heading says 10
  // above eight rows.
  const songs = site.songs.length;
  return (
    <Part
      overline="Discography"
      title="Music"
      aside={songs === 1 ? '1 song' : sentence`${formatNumber(songs)} songs`}
    >
      {best && (
        <div class={`${css.latest} ${css.best}`}>
          <SongCover song={best} size={64} instead={<Icon name="fire" class={css.accent} />} />
          <span>
            <span class={css.overline}>Most Streamed</span>
            <span dir="auto" class={css.songTitle}>
              {best.title}
            </span>
            <span class={css.faint}>
              {sentence`${formatCompact(best.streams)} streams · $${formatCompact(best.earnings)} earned`}
            </span>
          </span>
          <Play />
        </div>
      )}
      <ol class={css.songs}>
        {top.map((song, place) => (
          <li key={song.id}>
            <div class={css.song}>
              <b class={css.rank}>{place + 1}</b>
              <SongCover song={song} size={42} />
              <span>
                <span dir="auto" class={css.songTitle}>
                  {song.title}
                </span>
                <span class={css.faint}>{genreOf(song)}</span>
              </span>
              <b>{formatCompact(song.streams)}</b>
            </div>
          </li>
        ))}
      </ol>
    </Part>
  );
}

export function Albums({ site }: { site: Site }) {
  // At most six albums, each with the number and the summed streams of its released songs. Songs
  // that aren't out yet don't count as tracks.
  const albums = newestAlbums(site);
  // Returning null here drops the heading as well, not just the shelf.
  if (albums.length === 0) return null;
  return (
    <Part overline="Catalogue" title="Albums">
      <ul class={css.shelf}>
        {albums.map(({ album, tracks, streams }) => (
          <li key={album.id}>
            <div>
              {album.coverArt ? (
                <Cover src={album.coverArt} size="100%" radius={0} />
              ) : (
                <span aria-hidden="true" class={css.disc}>
                  💿
                </span>
              )}
              <span dir="auto" class={css.songTitle}>
                {album.title || 'Album'}
              </span>
              <b class={css.amount}>{sentence`${formatCompact(streams)} streams`}</b>
              <span class={css.faint}>{tracks === 1 ? '1 track' : sentence`${tracks} tracks`}</span>
            </div>
          </li>
        ))}
      </ul>
    </Part>
  );
}

const SHOWN_PRODUCTS = 4;

/**
 * Hidden items were already taken out by siteNow, so they don't use up any of the four places. An
 * item without a name shows the music it is linked to, and failing that a plain word.
 */
export function Merch({ site: { merch } }: { site: Site }) {
  if (merch.length === 0) return null;
  return (
    <Part overline="Shop" title="Merch">
      <ul class={css.shelf}>
        {merch.slice(0, SHOWN_PRODUCTS).map((item) => (
          <li key={item.id}>
            <div>
              <span class={css.product}>{signOf(item)}</span>
              <p dir="auto" class={css.songTitle}>
                {item.name || item.linkedMusic || 'Item'}
              </p>
              <b class={css.amount}>{priceOf(item)}</b>
            </div>
          </li>
        ))}
      </ul>
    </Part>
  );
}

/**
 * The satisfies clause rejects a key that is no MerchType, while the wider declared type lets
 * signOf look up whichever type an item has. Types without an entry get the shopping bags there.
 */
const SIGNS: Record<string, string> = {
  vinyl: '💿',
  hoodie: '🧥',
  tshirt: '👕',
} satisfies Partial<Record<MerchType, string>>;

/**
 * A bundle is decided first, so its type doesn't matter.
 */
const signOf = ({ isBundle, type }: MerchItem) =>
  isBundle ? <Icon name="boxes-stacked" /> : (SIGNS[type] ?? '🛍');

/**
 * A price of 0 or a missing one shows the revenue instead. A price of 25 gives "$25".
 */
const priceOf = ({ price, revenue }: MerchItem): string =>
  price ? `$${price}` : sentence`$${formatCompact(revenue)} sold`;

const SHOWN_VIDEOS = 4;

/**
 * Shows the first four videos in the order of the career. The cover goes before the thumbnail, and
 * with neither only the play icon is left in the frame.
 */
export function Videos({ site: { videos } }: { site: Site }) {
  if (videos.length === 0) return null;
  return (
    <Part overline="Visual" title="Videos">
      <ul class={css.videos}>
        {videos.slice(0, SHOWN_VIDEOS).map(({ id, title, songTitle, cover, thumbnail, views }) => (
          <li key={id}>
            <div class={css.video}>
              <span class={css.still}>
                {(cover || thumbnail) && (
                  <img class="fills-frame" src={cover || thumbnail || ''} alt="" loading="lazy" />
                )}
                <Icon name="play" />
              </span>
              <span>
                <span dir="auto" class={css.songTitle}>
                  {title || songTitle || 'Video'}
                </span>
                <span class={css.faint}>{sentence`${formatCompact(views)} views · Music Video`}</span>
              </span>
            </div>
          </li>
        ))}
      </ul>
    </Part>
  );
}

/**
 * Takes no site, because siteSkills reads the state itself. Levels are on a scale to 100 and the
 * bar wants a fraction: level 20 fills 0.2 of it.
 */
export const Skills = () => (
  <Part overline="Behind the Music" title="Artist Skills">
    <ul class={`${css.block} grid gap-4`}>
      {siteSkills().map(([name, level]) => (
        <li key={name}>
          <p class="mb-1.5 flex justify-between">
            <span>{inSense(capitalised(name), 'skill')}</span>
            <b class={css.accent}>Lv {level}</b>
          </p>
          <ProgressBar value={level / 100} colour="var(--accent)" />
        </li>
      ))}
    </ul>
  </Part>
);

/**
 * The page draws this only if there is a bio, so the figures below the text disappear along with
 * it. Week 0 is shown as week 1, and an artist without a contract has "Independent" as the label.
 */
export const About = ({ site: { record, labelName } }: { site: Site }) => (
  <Part overline="About" title="The Artist">
    <div class={`${css.block} ${css.about}`}>
      <p dir="auto">{record.bio}</p>
      <dl>
        {[
          ['Genre', state.genre || '—'],
          ['Week', `Wk ${state.week || 1}`],
          ['Label', labelName],
          ['Net Worth', formatMoney(state.netWorth)],
        ].map(([name, value]) => (
          <div key={name}>
            <dt class={css.faint}>{name}</dt>
            <dd dir="auto">{textOrName(value)}</dd>
          </div>
        ))}
      </dl>
    </div>
  </Part>
);

/**
 * Needs a real contract: site.label is null for an independent artist, and the page checks that
 * first. The relationship is rounded, so 72.6 reads 73/100, but the royalty rate is not.
 */
export const Label = ({ label }: { label: LabelDeal }) => (
  <Part title="Label">
    <div class={css.label}>
      <span aria-hidden="true">🏷</span>
      <div>
        <p dir="auto" class={css.songTitle}>
          {label.name}
        </p>
        <p
          class={css.faint}
        >{sentence`Official Label Partner · ${count(label.royaltyRate)}% royalty rate`}</p>
        <p class={css.faint}>{sentence`Relationship ${Math.round(count(label.relationship))}/100`}</p>
      </div>
    </div>
  </Part>
);
