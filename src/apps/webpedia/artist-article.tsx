/*
 * Builds the encyclopedia article about the player out of the saved career. ArtistArticle works
 * out the career facts once and hands the same object to the sections that count songs, projects
 * or chart places, while the banner, info box and biography read the shared state directly.
 * Sentences go through the sentence tag, with names and figures as its values. Blank fields get a
 * readable substitute, such as Pop for the genre or Not public for the birth name. Buttons lead to
 * other pages of the app or open the birth name card.
 */
import { monthInFull } from '../../core/calendar';
import { formatCompact, formatMoney, theCountry, withArticle } from '../../core/format';
import { count } from '../../core/numbers';
import { firstYear } from '../../core/past-weeks';
import { state } from '../../core/state';
import { inSense, textOrName } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { labelNow, ownLabelName } from '../../music/catalog/release-label';
import { cardsOf } from '../../shell/overlays/modal';
import { Avatar } from '../../ui/avatar';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Awards, Statistics } from './awards-and-statistics';
import { BirthNameCard } from './birth-name';
import { rankOf } from './buzz-ranks';
import { type CareerFacts, careerFacts, homeName } from './career-facts';
import { Discography, NotableWorks } from './discography';
import { Bar, Heading, Title } from './page';
import { way } from './way';
import css from './webpedia.module.css';

const showCard = cardsOf(() => true);

/** The article about the player. */
export function ArtistArticle() {
  // One call serves the whole page. It goes through all released songs, and sharing its result
  // also keeps the figures equal in Introduction, Career, Discography and Statistics.
  const facts = careerFacts();
  return (
    <div id="wiki-scroll-root">
      <Bar />
      <Banner />
      <div class={css.article}>
        <InfoBox />
        <Introduction facts={facts} />
        <Contents />
        <nav aria-label="More about this career" class={css.doors}>
          <button type="button" onClick={() => way.visit('records')}>
            <Icon name="trophy" /> Chart records
          </button>
          <button type="button" onClick={() => way.visit('timeline', {})}>
            <Icon name="clock-rotate-left" /> Career timeline
          </button>
          <button type="button" onClick={() => way.visit('search')}>
            <Icon name="magnifying-glass" /> Search
          </button>
        </nav>
        <Biography />
        <Below>
          <Career facts={facts} />
          <Discography facts={facts} />
          <Awards />
          <Statistics facts={facts} />
          <Footer />
        </Below>
      </div>
    </div>
  );
}

/**
 * The numbers in the contents come from the places in this list, so its order has to follow the
 * order in which ArtistArticle draws the sections. The entries are plain text, not links.
 */
const SECTIONS = ['Biography', 'Career', 'Discography', 'Awards', 'Statistics'] as const;

/**
 * The place counts from 0, so Biography gets 0 + 1 = 1 and Statistics gets 5.
 */
const Contents = () => (
  <div class={css.contents}>
    <b>Contents</b>
    <ol>
      {SECTIONS.map((name, place) => (
        <li key={name}>
          <span class="text-ink-3">{place + 1}</span> {inSense(name, 'won')}
        </li>
      ))}
    </ol>
  </div>
);

/**
 * An empty genre counts as missing too, because || is used and not ??. Every part of the article
 * that names the genre asks here, so they agree.
 */
const genre = (): string => state.genre || 'Pop';

/**
 * Without a picture, the avatar made from the name fills the banner. The badges use their own text
 * as key, so the three texts have to differ.
 */
const Banner = () => (
  <div class={css.banner}>
    {state.avatar ? (
      <img src={state.avatar} alt="" draggable={false} />
    ) : (
      <span>
        <Avatar name={state.name} size={260} square />
      </span>
    )}
    <div class={css.masthead}>
      <p class="flex flex-wrap gap-1.5">
        {['✓ Verified Article', genre(), rankOf(state.buzz).name].map((badge) => (
          <span key={badge} class={css.badge}>
            {badge}
          </span>
        ))}
      </p>
      <Title class="mt-2">{state.name}</Title>
    </div>
  </div>
);

/**
 * The facts beside the article. It reads the state afresh in each render, so a birth name saved in
 * the card shows up here once the page is redrawn.
 */
function InfoBox() {
  const { name, birthName, week } = state;
  // Each row is a label and a value, and the label is also the key, so no label may occur twice. A
  // birth name of nothing but spaces is trimmed to an empty string and shown as Not public. A
  // career in week 0 is shown as week 1.
  const rows = [
    ['Birth name', birthName?.trim() || 'Not public'],
    ['Origin', homeName()],
    ['Genre', genre()],
    ['Label', labelNow()],
    [inSense('Active', 'years of a career'), sentence`${firstYear()}–Present`],
    ['Career rank', rankOf(state.buzz).name],
    ['Game week', Math.max(1, count(week))],
  ] as const;
  return (
    <aside class={css.box}>
      <p class={css.boxHead}>
        <b dir="auto">{name}</b>
        Recording Artist
      </p>
      <Avatar name={name} picture={state.avatar} size={160} square class={css.portrait} />
      <dl>
        {rows.map(([label, value]) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd dir="auto">{textOrName(value)}</dd>
          </div>
        ))}
      </dl>
      <button
        type="button"
        class={`min-h-11 ${css.link}`}
        onClick={() => showCard('Birth name', BirthNameCard)}
      >
        {birthName?.trim() ? 'Edit birth name' : 'Add birth name'}
      </button>
    </aside>
  );
}

/**
 * Only exactly one gets the singular, so an empty career reads "0 released tracks".
 */
const tracks = (number: number): string => (number === 1 ? '1 released track' : `${number} released tracks`);
const projects = (number: number): string =>
  number === 1 ? '1 released project' : `${number} released projects`;

/**
 * The opening paragraph. The figures are made into bold elements first and then put into the
 * sentences as values, so that each sentence stays whole while its figures keep their markup.
 */
function Introduction({ facts }: { facts: CareerFacts }) {
  // A number one is also counted in topTen, as its peak of 1 is within the first ten. So testing
  // topTen first misses nothing: with 3 and 1 both figures are named, with 3 and 0 only the first,
  // and with 0 the sentence is left out. These sentences begin with a space of their own because
  // no separate space stands before them.
  const { topTen, numberOnes } = facts;
  const name = <b dir="auto">{state.name}</b>;
  const streams = <b>{formatCompact(facts.streams)}</b>;
  const released = <b>{tracks(facts.songs.length)}</b>;
  const albums = <b>{projects(facts.projects.length)}</b>;
  const worth = <b>{formatMoney(state.netWorth)}</b>;
  const hits = <b>{topTen === 1 ? '1 Top 10 track' : `${topTen} Top 10 tracks`}</b>;
  const tops = <b>{numberOnes === 1 ? '1 No. 1' : `${numberOnes} No. 1s`}</b>;
  return (
    <p>
      {sentence`${name} is ${withArticle(genre())} recording artist from ${textOrName(theCountry(homeName()))}.`}{' '}
      {sentence`In the current career save, they have accumulated ${streams} streams across ${released} and ${albums}.`}{' '}
      {sentence`Their saved net worth is ${worth}.`}
      {topTen > 0 &&
        (numberOnes > 0
          ? sentence` Their chart record includes ${hits} and ${tops}.`
          : sentence` Their chart record includes ${hits}.`)}
    </p>
  );
}

/**
 * Tells the career in sentences built from the current state. The contract comes first: a signed
 * artist who also owns a label is described by the signed label, and the own label is named only
 * without a contract.
 */
function Biography() {
  const { name, birthName, fans, buzz, label, week, date } = state;
  // Blank or missing names both end up falsy here, which leaves out the whole paragraph about the
  // birth name.
  const born = birthName?.trim();
  const own = ownLabelName();
  // Puts the day between month and year. A string pattern replaces only the first space, so "May
  // 2025" on the 14th becomes "May 14, 2025".
  const today = `${monthInFull(date).replace(' ', ` ${date.getDate()}, `)}`;
  return (
    <section>
      <Heading>Biography</Heading>
      <p>
        {sentence`${name}'s career began in ${firstYear()}. The current save is at Week ${Math.max(1, count(week))} (${today}). Their home country is ${theCountry(homeName())}, their selected genre is ${genre()}, and their current career rank is ${rankOf(state.buzz).name}.`}
      </p>
      {born && <p>{sentence`Born ${born}, the artist performs as ${name}.`}</p>}
      <p>
        {sentence`The career currently records ${formatCompact(fans)} fans and ${formatCompact(buzz)} buzz.`}{' '}
        {label.signed
          ? sentence`Their active recording contract is with ${label.name}.`
          : own
            ? sentence`Their player-owned label is ${own}.`
            : 'Their current label status is Independent.'}
      </p>
    </section>
  );
}

/**
 * Draws the figures as a grid, then repeats the main ones in a sentence and ends with the notable
 * works. Everything but the buzz and the name comes from the facts.
 */
function Career({ facts }: { facts: CareerFacts }) {
  const { songs, streams, earnings, numberOnes, topTen, charted } = facts;
  // careerFacts sorts by streams, highest first, so the first song is the most streamed. With no
  // released songs, top is undefined and the sentence about it is left out.
  const [top] = songs;
  // Amounts that can grow large are formatted here, while the plain counts stay numbers. The names
  // double as keys.
  const cells = [
    ['Total Streams', formatCompact(streams)],
    ['Total Earnings', formatMoney(earnings)],
    ['Released Tracks', songs.length],
    ['Projects', facts.projects.length],
    ['Buzz Score', formatCompact(state.buzz)],
    ['No. 1 Singles', numberOnes],
    ['Top 10 Hits', topTen],
    ['Charted Songs', charted],
  ] as const;
  const released = songs.length === 1 ? '1 track' : `${songs.length} tracks`;
  const albums = facts.projects.length === 1 ? '1 project' : `${facts.projects.length} projects`;
  return (
    <section>
      <Heading>Career</Heading>
      <div class={css.card}>
        <h3 class="font-[700]">Career Statistics</h3>
        <dl class="mt-2 grid grid-cols-2 gap-x-4 gap-y-3 font-sans">
          {cells.map(([name, figure]) => (
            <div key={name}>
              <dt class="small">{name}</dt>
              <dd class="font-[700] text-[20px]">{figure}</dd>
            </div>
          ))}
        </dl>
      </div>
      <p class="mt-4">
        {sentence`Over the course of their career, ${state.name} has released ${released} and ${albums}, with ${formatMoney(earnings)} stored as track earnings.`}
        {top &&
          sentence` Their most-streamed released track is "${top.song.title}" with ${formatCompact(top.song.streams)} streams.`}
      </p>
      <NotableWorks facts={facts} />
    </section>
  );
}

/**
 * The date of the last edit is simply the current week and year of the game, so it moves on with
 * the career. Week 0 is shown as 1 here as well.
 */
const Footer = () => (
  <footer class="mt-8 border-line border-t pt-5 font-sans text-ink-2 text-small leading-relaxed">
    <p class="flex items-center gap-2 font-[700]">
      <span aria-hidden="true" class={css.emblem}>
        W
      </span>
      Webpedia — the music encyclopedia
    </p>
    <p>{sentence`This page was last edited on Week ${Math.max(1, count(state.week))}, ${state.date.getFullYear()}.`}</p>
    <p>Anyone may share this text.</p>
    <p>Content is accurate as of the date of last edit.</p>
  </footer>
);
