/*
 * Draws the cards about songs, albums, videos and chart peaks from a saved Wrap. The lists arrive
 * ranked and cut, so the cards rely on their order and treat the first entry as the best. Each
 * card also has a form for an empty list, with blank shapes or a line of encouragement. Through
 * isOfYear the wording separates Wraps that are limited to one calendar year from older snapshots,
 * for which no such claim is made.
 */
import { asNamed } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { WholeWords } from '../../../ui/whole-words';
import type { KeptWork, WrapSnapshot } from '../wrap';
import css from './music-cards.module.css';
import {
  Art,
  type CardProps,
  compact,
  Fitted,
  Heading,
  isOfYear,
  Poster,
  pictureOf,
  plain,
  Quiet,
  Rank,
  shownYear,
  titleSize,
} from './pieces';
import common from './story.module.css';

/** Most cards say which year they are about. Stories from older careers don't know. */
const tagOf = (wrap: WrapSnapshot, ofYear: string, older: string): string =>
  isOfYear(wrap) ? ofYear : older;

/**
 * Works without any song: the title, the picture and the line of streams each have their own
 * fallback, so none of them depends on the list being filled.
 */
export function TopSong({ wrap }: CardProps) {
  const { year, topSongs } = wrap;
  const [song] = topSongs;
  const title = song?.title || 'YOUR NEXT HIT';
  // Guests without a name are dropped, so the joined text has no stray commas. A missing song or
  // missing collabs ends as an empty list, and the line is left out.
  const guests = song?.collabs?.map(({ name }) => name).filter(Boolean) ?? [];
  const tag = tagOf(wrap, `Most played ${shownYear(year)} release`, 'Catalog leader in saved snapshot');
  // The size is worked out from the same text that is shown, fallback included. Only a real song
  // title goes through asNamed.
  return (
    <Poster tone="yellow" tag={tag} year={year}>
      <i class={css.rays} />
      <div class={css.wide}>
        <Art of={song} />
      </div>
      <h1 class={`line-clamp-4 ${css.songTitle}`} style={{ '--size': titleSize(title) }}>
        <WholeWords>{song?.title ? asNamed(title) : title}</WholeWords>
      </h1>
      {guests.length > 0 && (
        <p class={css.guests}>
          with <bdi>{guests.join(', ')}</bdi>
        </p>
      )}
      <p class={common.copy}>
        {song ? `${plain(song.streams)} streams` : 'Make a release and this space is yours.'}
      </p>
    </Poster>
  );
}

/**
 * Counted from 0 for the turn of each blank bar and shown from 1. Five matches the longest list
 * that a Wrap keeps.
 */
const PLACES = [0, 1, 2, 3, 4];
/** The sizes of the covers. If there are only a few, they are larger. */
const SIZES = [34, 22, 17, 14, 12];
/**
 * Used for up to three songs: two songs get 38 and 30, while four get 34, 22, 17 and 14 from the
 * longer row. Both rows are read by place, so a sixth song would find no size.
 */
const SIZES_OF_FEW = [38, 30, 24];

/** Five songs at most, each smaller than the one before it. */
const Shrinking = ({ songs }: { songs: readonly (KeptWork & { streams: number })[] }) => (
  <ol class={css.shrinking}>
    {songs.map((song, place) => (
      <Rank
        key={place}
        place={place}
        work={song}
        line={`${compact(song.streams)} streams`}
        class={css.sized}
        large={(songs.length > SIZES_OF_FEW.length ? SIZES : SIZES_OF_FEW)[place]}
      />
    ))}
  </ol>
);

/**
 * Shows the ranked list as it was saved, without sorting again. With no songs, numbered blank bars
 * take its place; they are hidden from screen readers, which get the sentence below them.
 */
export function Songs({ wrap }: CardProps) {
  const { year, topSongs } = wrap;
  const tag = tagOf(wrap, `Songs released in ${shownYear(year)}`, 'Catalog songs · older snapshot');
  return (
    <Poster tone="violet" tag={tag} year={year}>
      <Heading text={'TOP\nSONGS.'} size={14} />
      {topSongs.length > 0 ? (
        <Shrinking songs={topSongs} />
      ) : (
        <>
          <div aria-hidden="true" class={css.blanks}>
            {PLACES.map((place) => (
              <i key={place} class={css.bar} style={{ '--turn': place }}>
                {place + 1}
              </i>
            ))}
          </div>
          <Quiet>Release music to fill your Wrap with songs and covers.</Quiet>
        </>
      )}
    </Poster>
  );
}

/** The size of a sleeve by the number of albums listed below it. */
const SIDES = [60, 74, 58, 52, 46, 42];
/** The colours of blank sleeves. */
const BLANK = ['var(--pop)', '#ff7ab8', 'var(--ink)'];

/** Sleeves held like a hand of cards. Without any, they are blank. `side` is in hundredths of the card's width. */
const Fan = ({ of, side }: { of: readonly KeptWork[]; side: number }) => {
  // Three undefined entries stand for blank sleeves, so an empty hand is still drawn as three.
  // Only the first three places have a colour in BLANK; the fourth and fifth sleeves get no
  // background from here.
  const held: readonly (KeptWork | undefined)[] = of.length > 0 ? of : [undefined, undefined, undefined];
  return (
    <div aria-hidden="true" class={css.fan} style={{ '--held': held.length, '--side': side }}>
      {held.map((work, place) => (
        <span key={place} class={css.held} style={{ '--turn': place, background: BLANK[place] }}>
          {work && <Art of={work} />}
        </span>
      ))}
    </div>
  );
};

export function Albums({ wrap }: CardProps) {
  const { year, topAlbums, topEps, totalEps } = wrap;
  const tag = tagOf(wrap, `Albums released in ${shownYear(year)}`, 'Catalog albums · older snapshot');
  // The size is read by the number of albums: 60 for none, 74 for one, down to 42 for five. The
  // row has six entries for lists of zero to five, so a longer list would need more of them.
  // Without albums the sleeves show the EPs and mixtapes, still at size 60, and the text below
  // explains why no album is listed.
  return (
    <Poster tone="lime" tag={tag} year={year}>
      <Heading text={'TOP\nALBUMS.'} size={14} />
      <Fan of={topAlbums.length > 0 ? topAlbums : topEps} side={SIDES[topAlbums.length]!} />
      {topAlbums.length > 0 ? (
        <ol class={common.list}>
          {topAlbums.map((album, place) => (
            <Rank key={place} place={place} work={album} line={`${compact(album.streams)} track streams`} />
          ))}
        </ol>
      ) : (
        <Quiet>
          Your albums will appear here after release.
          {totalEps > 0 && (
            <>
              <br />
              {noAlbum(totalEps, topEps)}
            </>
          )}
        </Quiet>
      )}
    </Poster>
  );
}

function noAlbum(count: number, shown: WrapSnapshot['topEps']): string {
  // One mixtape among the shown records is enough to change the wording. Three records with a
  // mixtape among them read "3 EPs and mixtapes", three plain EPs read "3 EPs".
  const areEps = shown.every(({ type }) => /\bep\b/i.test(type));
  if (count === 1) return areEps ? 'No album this year, but an EP.' : 'No album this year, but a mixtape.';
  return areEps
    ? `No album this year, but ${count} EPs.`
    : `No album this year, but ${count} EPs and mixtapes.`;
}

/** A cinema. The best video is on its screen. */
export function Videos({ wrap }: CardProps) {
  const { year, topVideos } = wrap;
  const tag = tagOf(wrap, `Music videos released in ${shownYear(year)}`, 'Video catalog · older snapshot');
  // The screen shows the first video, which is the most viewed because makeWrap ranked them. The
  // check of the length comes before that access, and without videos the screen carries a short
  // text and the list is left out.
  return (
    <Poster tone="dark" tag={tag} year={year}>
      <Heading text={'ON\nSCREEN.'} size={14} />
      <div class={css.cinema}>
        <i class={css.beam} />
        <div class={`${css.screen} ${topVideos.length > 0 ? '' : css.leader}`}>
          {topVideos.length > 0 ? (
            <Cover src={pictureOf(topVideos[0]!)} size="100%" radius={0} class={css.film} />
          ) : (
            <p class={css.soon}>No music videos released this year yet.</p>
          )}
        </div>
        <i class={css.heads} />
      </div>
      {topVideos.length > 0 && (
        <ol class={common.list}>
          {topVideos.map((video, place) => (
            <Rank key={place} place={place} work={video} line={`${compact(video.views)} views`} />
          ))}
        </ol>
      )}
    </Poster>
  );
}

/** All places of a chart. None of them has been taken yet. */
const NoPlaces = ({ count }: { count: number }) => (
  <div aria-hidden="true" class={css.places} style={{ '--across': count / 10 }}>
    {Array.from({ length: count }, (_, place) => (
      <i key={place} class={css.spot}>
        {place + 1}
      </i>
    ))}
  </div>
);

/** Steps up to the best place. */
export function ChartedSongs({ wrap }: CardProps) {
  // Ranked by peak and not by streams. A song that peaked at 3 stands above one with more streams
  // that peaked at 8.
  const { year, topChartedSongs } = wrap;
  const tag = tagOf(
    wrap,
    `Song chart peaks · ${shownYear(year)} releases`,
    'Song chart peaks · older snapshot',
  );
  // The large figure is the peak of the first song, so it is right only as long as the list stays
  // sorted by peak: 12, 30 and 85 show #12. An empty list has two meanings. In a Wrap of one year
  // nothing reached the Top 100, while an older one may simply not have saved its peaks.
  return (
    <Poster tone="yellow" tag={tag} year={year}>
      <Heading text={'CHARTED\nSONGS.'} size={13} />
      {topChartedSongs.length > 0 ? (
        <>
          <p aria-hidden="true" class={css.peak}>
            <Fitted text={`#${topChartedSongs[0]!.peakRank}`} most={46} />
          </p>
          <ol class={css.steps}>
            {topChartedSongs.map((song, place) => (
              <Rank
                key={place}
                place={place}
                work={song}
                line={`Peak #${song.peakRank} · ${compact(song.streams)} streams`}
                class={css.step}
              />
            ))}
          </ol>
        </>
      ) : (
        <>
          <NoPlaces count={100} />
          <Quiet>
            {isOfYear(wrap)
              ? 'No songs released this year entered the Top 100.'
              : 'Chart peaks were not saved in this older Wrap.'}
          </Quiet>
        </>
      )}
    </Poster>
  );
}

/** Records in a shelf, seen from the side. */
export function ChartedAlbums({ wrap }: CardProps) {
  // The saved peaks of albums are counted within 200 places, not 100 as in the song card, and the
  // texts name that depth.
  const { year, topChartedAlbums } = wrap;
  const tag = tagOf(
    wrap,
    `Album chart peaks · ${shownYear(year)} releases`,
    'Album chart peaks · older snapshot',
  );
  // The number of albums goes to the stylesheet as --held, so the layout can depend on how many
  // there are. Without any, 200 blank places are drawn with 20 as the value of --across, against
  // 10 for the 100 places of the song chart.
  return (
    <Poster tone="coral" tag={tag} year={year}>
      <Heading text={'CHARTED\nALBUMS.'} size={13} />
      {topChartedAlbums.length > 0 ? (
        <ol class={css.spines} style={{ '--held': topChartedAlbums.length }}>
          {topChartedAlbums.map((album, place) => (
            <Rank
              key={place}
              place={place}
              work={album}
              line={`Peak #${album.peakRank} · Top 200`}
              class={css.spine}
            />
          ))}
        </ol>
      ) : (
        <>
          <NoPlaces count={200} />
          <Quiet>
            {isOfYear(wrap)
              ? 'No albums released this year entered the Top 200.'
              : 'Album chart peaks were not saved in this older Wrap.'}
          </Quiet>
        </>
      )}
    </Poster>
  );
}
