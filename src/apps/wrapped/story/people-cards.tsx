/*
 * Three cards of the story, drawn from one `WrapSnapshot`: the streams on each service, the
 * audience, and the work with its honours. They hold no state and change nothing. The story picks
 * one from its list of cards and hands it the wrap, and the cards put their figures through the
 * frames and number formats of `pieces`. Bands, crowd rows and tiles pass their position to the
 * styles as `--turn`.
 */
import { sumOf } from '../../../core/numbers';
import { sentence } from '../../../i18n/sentence';
import { CountUp } from '../../../ui/count-up';
import { Icon } from '../../../ui/icon';
import type { ServiceTotals, WrapSnapshot } from '../wrap';
import css from './people-cards.module.css';
import {
  type CardProps,
  compact,
  Fitted,
  Heading,
  isOfYear,
  Metric,
  Poster,
  plain,
  Quiet,
  shownYear,
} from './pieces';
import common from './story.module.css';

/**
 * The `streams` entry names the field that is read from the wrap, and `keyof ServiceTotals` lets
 * the compiler reject a misspelt one. `mark` is the file name of the picture in `assets/apps`. The
 * order of the rows shows when no service has streams, and between services with equal streams,
 * since the sort is stable. Names serve as keys, so they must differ.
 */
const SERVICES: readonly [name: string, streams: keyof ServiceTotals, mark: string, colour: string][] = [
  ['Soundify', 'soundifyStreams', 'soundify', '#1ed760'],
  ['Tunix', 'tunixStreams', 'tunix', '#ff5c74'],
  ['VidTube', 'ytStreams', 'vidtube', '#ffffff'],
  ['SoundWave', 'scStreams', 'soundwave', '#ff9838'],
  ['Tixdal', 'tidalStreams', 'tixdal', '#5ee7ff'],
  ['Pulse', 'pulseStreams', 'pulse', '#ffe14a'],
];
/**
 * One fewer than there are services: if all six have streams, the smallest gets no band.
 */
const MOST_SERVICES = 5;

/** Each service takes as much of the card as it has of the streams. */
export function Services({ wrap }: CardProps) {
  // `map` makes a new array, so the sort leaves `SERVICES` as it is. Services without streams go
  // first, which means that `played[0]` has more than zero and can be divided by below.
  const played = SERVICES.map(([name, field, mark, colour]) => ({ name, mark, colour, streams: wrap[field] }))
    .filter(({ streams }) => streams > 0)
    .sort((one, other) => other.streams - one.streams)
    .slice(0, MOST_SERVICES);
  // The bands grow in proportion to the largest: 800, 400 and 200 streams give 1, 0.5 and 0.25.
  return (
    <Poster tone="blue" tag="Across the apps" year={wrap.year}>
      <Heading text={'WHERE\nIT PLAYED.'} size={11.5} />
      {played.length > 0 ? (
        <ol class={css.bands}>
          {played.map(({ name, mark, colour, streams }, place) => (
            <li
              key={name}
              style={{ flexGrow: streams / played[0]!.streams, background: colour, '--turn': place }}
            >
              <b class={common.place}>{place + 1}</b>
              <p>
                <b>{name}</b>
                <span>{sentence`${plain(streams)} streams`}</span>
              </p>
              <img src={`assets/apps/${mark}.png`} alt="" />
            </li>
          ))}
        </ol>
      ) : (
        <>
          <div aria-hidden="true" class={css.apps}>
            {SERVICES.map(([name, , mark]) => (
              <img key={name} src={`assets/apps/${mark}.png`} alt="" />
            ))}
          </div>
          <Quiet>Your platform streams will show after release.</Quiet>
        </>
      )}
    </Poster>
  );
}

/**
 * Taken from the end, so row 5 fills first. One fan gives ceil(log10(2)) = 1 row, ten give
 * ceil(log10(11)) = 2, which are rows 4 and 5. From a million on the count exceeds six, and
 * `slice` simply returns all of them. Zero fans need their own case: log10(1) is 0, and
 * `slice(-0)` would fill the whole room.
 */
const ROWS = [0, 1, 2, 3, 4, 5];

/** The rows that are filled, from the front: one for the first fans, all for a hundred thousand. */
const rowsFor = (fans: number): readonly number[] =>
  fans < 1 ? [] : ROWS.slice(-Math.ceil(Math.log10(fans + 1)));

/** The room in front of the stage, and how many are in it. */
export const Audience = ({ wrap: { year, fans, listeners, peakBuzz, buzz } }: CardProps) => (
  <Poster tone="red" tag="Your audience" year={year} class={css.audience}>
    <Heading text={'THEY\nHEARD\nYOU.'} size={15} />
    <div role="img" aria-label={compact(fans)} class={css.fans}>
      <Fitted text={compact(fans)} most={34}>
        <CountUp to={fans} duration={1_400} format={compact} />
      </Fitted>
    </div>
    <p class={common.copy}>Fans in your world, and counting.</p>
    <div aria-hidden="true" class={css.crowd} data-empty={fans < 1}>
      {rowsFor(fans).map((row) => (
        <i key={row} style={{ '--turn': row }} />
      ))}
    </div>
    <dl class={common.metrics}>
      <Metric figure={compact(listeners)}>Est. Soundify listeners</Metric>
      <Metric figure={compact(peakBuzz || buzz)}>Peak buzz</Metric>
    </dl>
  </Poster>
);

export function Moves({ wrap }: CardProps) {
  const { year, totalSongsReleased, totalAlbums, hitCount, peakChart } = wrap;
  // Figures are text already, because a missing chart peak becomes a dash. Only the first label
  // depends on the wrap: without `releaseScope` the songs are described as those of the past 52
  // weeks.
  const facts = [
    [
      plain(totalSongsReleased),
      isOfYear(wrap) ? `Songs released in ${shownYear(year)}` : 'Songs released — past 52 weeks',
    ],
    [plain(totalAlbums), 'Released projects — career'],
    [plain(hitCount), 'Hit songs — career'],
    [peakChart ? `#${peakChart}` : '—', 'Best chart peak — career'],
  ] as const;
  const honours = honoursOf(wrap);
  return (
    <Poster tone="dark" tag="The work behind the sound" year={year}>
      <Heading text={'BIG\nMOVES.'} size={17} />
      <dl class={css.tiles}>
        {facts.map(([figure, name], place) => (
          <div key={name} style={{ '--turn': place }}>
            <dt>{name}</dt>
            <dd>
              <Fitted text={figure} most={22} />
            </dd>
          </div>
        ))}
      </dl>
      {honours.length > 0 && (
        <ul class={css.honours}>
          {honours.map(({ icon, line }) => (
            <li key={line}>
              <Icon name={icon} /> {line}
            </li>
          ))}
        </ul>
      )}
      <p class={common.note}>Release-year figures are marked separately from career totals.</p>
    </Poster>
  );
}

/** What was won, and what the artist did on tour and on the screen. */
function honoursOf({ year, awards, tours, films }: WrapSnapshot): { icon: string; line: string }[] {
  // Cities are added up over the tours, so tours of 12 and 8 cities read as "20 dates on tour".
  const dates = sumOf(tours, (tour) => tour.cities);
  // An entry without anything to tell is false or undefined here and is filtered out, and the cast
  // tells the compiler so. An empty result hides the list on the card. A single film is named,
  // several are only counted.
  return [
    awards.length > 0 && {
      icon: 'trophy',
      line: awards.length === 1 ? `1 award won in ${year}` : `${awards.length} awards won in ${year}`,
    },
    dates > 0 && { icon: 'microphone', line: dates === 1 ? '1 date on tour' : `${dates} dates on tour` },
    films[0] && {
      icon: 'film',
      line:
        films.length === 1
          ? sentence`You acted in “${films[0]}”`
          : `You acted in ${films.length} films and series`,
    },
  ].filter((honour) => Boolean(honour)) as { icon: string; line: string }[];
}
