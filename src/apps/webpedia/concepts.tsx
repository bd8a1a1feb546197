/*
 * Explains the rules of the game in three short articles. ConceptsPage lists them from CONCEPTS,
 * and a tap visits ConceptPage with a topic, which picks the article from ARTICLES and reuses the
 * icon of the list as its badge. The articles mix fixed prose with figures read from the model
 * configuration, the career levels and the buzz ranks. Royalties and Tiers also look at the
 * current career, to show the player's own bonus and to mark what has been reached.
 */
import type { ComponentChildren } from 'preact';
import { CAREER_LEVELS } from '../../career/levels/career-levels.data';
import { currentLevel } from '../../career/levels/level-up';
import { requirementLines } from '../../career/levels/requirement-lines';
import { formatCompact, formatNumber } from '../../core/format';
import { count } from '../../core/numbers';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { MODEL_CONFIG } from '../../sim/model/model-config.data';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { TIERS } from './buzz-ranks';
import { BackLink, WikiPage } from './page';
import { type Pages, type Topic, way } from './way';
import css from './webpedia.module.css';

interface Concept {
  /**
   * Joins the entry to its article in ARTICLES and is what the way carries to ConceptPage.
   */
  topic: Topic;
  title: string;
  line: string;
  icon: string;
  colour: string;
}

/**
 * Each topic needs an entry here. The compiler demands this of ARTICLES, which is a Record, but
 * not of this array, and ConceptPage assumes that its search succeeds. The order here is the order
 * on the page.
 */
const CONCEPTS: readonly Concept[] = [
  {
    topic: 'buzz',
    title: 'What is Buzz?',
    line: 'How hype & public awareness works',
    icon: 'fire',
    colour: '#c2410c',
  },
  {
    topic: 'royalties',
    title: 'Royalties',
    line: 'How streaming income is calculated',
    icon: 'dollar-sign',
    colour: '#15803d',
  },
  {
    topic: 'tiers',
    title: 'Career Tiers',
    line: 'The career ladder & progression',
    icon: 'chart-line',
    colour: '#7c3aed',
  },
];

/**
 * Takes a whole concept, so both pages can spread an entry into it and get the same icon and
 * colour.
 */
const Badge = ({ icon, colour }: Concept) => (
  <span
    class="icon-tile grid size-11 shrink-0 place-items-center rounded-full text-white"
    style={{ background: colour }}
  >
    <Icon name={icon} />
  </span>
);

/** The rules of the game, as an encyclopedia explains them. */
export const ConceptsPage = () => (
  <WikiPage title="Game Concepts" back={null}>
    <p>Reference articles explaining the mechanics of Corvanta Simulator.</p>
    <ul class="mt-3">
      {CONCEPTS.map((concept) => (
        <li key={concept.topic} class={`py-2 ${css.row}`}>
          <Badge {...concept} />
          <RowText onClick={() => way.visit('concept', { topic: concept.topic })}>
            <span class={`block font-[700] ${css.link}`}>{concept.title}</span>
            <span class="small font-sans">{concept.line}</span>
          </RowText>
          <Icon name="chevron-right" class="text-ink-3" />
        </li>
      ))}
    </ul>
  </WikiPage>
);

/**
 * The three components are function declarations further down. They are hoisted, so they can be
 * used here already; as arrow functions in constants they would not be ready yet when this line
 * runs.
 */
const ARTICLES: Record<Topic, { title: string; draw: () => ComponentChildren }> = {
  buzz: { title: 'Buzz', draw: Buzz },
  royalties: { title: 'Royalties', draw: Royalties },
  tiers: { title: 'Career Tiers', draw: Tiers },
};

export function ConceptPage({ topic }: Pages['concept']) {
  // The component gets a capital letter because JSX takes a lowercase name for an HTML element.
  const { title, draw: Article } = ARTICLES[topic];
  // The assertion holds as long as CONCEPTS covers every topic.
  const concept = CONCEPTS.find((each) => each.topic === topic)!;
  return (
    <WikiPage
      title={title}
      back={<BackLink name="Game Concepts" go={() => way.visit('concepts')} />}
      badge={<Badge {...concept} />}
    >
      <p class="font-sans text-ink-2 text-small">
        {sentence`From the ${<i>Corvanta Simulator</i>} Reference`}
      </p>
      <div class="mt-4">
        <Article />
      </div>
    </WikiPage>
  );
}

interface TableProps {
  /**
   * The names are also the keys of the header cells, so they must differ within a table. The rows
   * come as children and need as many cells as there are columns.
   */
  columns: readonly string[];
  children: ComponentChildren;
}

const Table = ({ columns, children }: TableProps) => (
  <table class={css.table}>
    <thead>
      <tr>
        {columns.map((column) => (
          <th key={column}>{column}</th>
        ))}
      </tr>
    </thead>
    <tbody>{children}</tbody>
  </table>
);

/**
 * Only the figure for a viral sound comes from the model, read once when the module loads, and
 * follows a change there. The other effects are described in words, which need an edit by hand
 * when the simulation changes.
 */
const BUZZ_FROM = [
  ['Promoted releases', 'Campaigns and radio bring streams, and your buzz follows your weekly streams.'],
  ['Music videos', 'A new video gets people talking, especially if its song is already out.'],
  ['Live performances', 'Every concert adds some, and big venues and festivals add the most.'],
  [
    'Social media posts',
    `Most posts add a little. A sound that blows up on ClipTok adds ${formatNumber(MODEL_CONFIG.BUZZ_INJECT.viral)} at once.`,
  ],
  ['Hit records', 'Every hit raises the level your buzz never falls below.'],
] as const;

/**
 * The 5% a week is written into the text, so it does not follow a change in the simulation.
 */
function Buzz() {
  return (
    <>
      <p>
        Buzz is how much people talk about an artist. It lifts the streams of all your songs at once. Labels
        and festivals look at it, and most new career levels need some.
      </p>
      <h2 class={css.subheading}>How to earn it</h2>
      <Table columns={['What you do', 'What it does']}>
        {BUZZ_FROM.map(([what, effect]) => (
          <tr key={what}>
            <td class="font-[700]">{what}</td>
            <td>{effect}</td>
          </tr>
        ))}
      </Table>
      <p class="mt-4">
        If you don't do anything, it loses about 5% a week. It never falls below a level that depends on your
        fans, hits and awards.
      </p>
    </>
  );
}

const { PLATFORM_RATES } = MODEL_CONFIG;
/**
 * The rates are dollars for a single stream, shown with three decimals, so a rate of 0.004 reads
 * $0.004. Anything finer is rounded away in the table.
 */
const RATES = [
  ['Soundify', PLATFORM_RATES.soundify],
  ['Tunix', PLATFORM_RATES.tunix],
  ['SoundWave', PLATFORM_RATES.soundwave],
  ['Pulse', PLATFORM_RATES.pulse],
  ['Tixdal', PLATFORM_RATES.tixdal],
] as const;

/** The bonus on every stream at a career level, in percent. Levels count from 0. */
const bonusAt = (level: number): number => Math.round(100 * getLevelCeilings(level).perStreamBonus);

/**
 * Explains the pay for a stream, then the bonus that comes with the career level. The levels are
 * counted from 0 for bonusAt but from 1 in the text, so the code converts in both directions.
 */
function Royalties() {
  // Just the places in CAREER_LEVELS, from 0 up, which is the count that bonusAt expects.
  const levels = CAREER_LEVELS.map((_, level) => level);
  // The first level with a bonus that is still above zero after rounding to whole percents. If
  // that is place 4, the text says level 5. At least one level must have such a bonus, or there is
  // no level to name.
  const first = levels.find((level) => bonusAt(level) > 0)!;
  // The current level counts from 1, hence the - 1: a player at level 3 is looked up at place 2. A
  // bonus of 0 leaves out the sentence about the player.
  const now = bonusAt(currentLevel().level - 1);
  return (
    <>
      <p>
        Royalties are what most artists live on. They're paid every week, for every stream on every service.
        Your label takes its share first, if you have one.
      </p>
      <h2 class={css.subheading}>What a stream pays</h2>
      <Table columns={['Service', 'Dollars per stream']}>
        {RATES.map(([service, rate]) => (
          <tr key={service}>
            <td>{service}</td>
            <td class="font-[700]">${rate.toFixed(3)}</td>
          </tr>
        ))}
      </Table>
      <p class="mt-4">
        {sentence`Well-known artists are paid more: ${bonusAt(first)}% extra from level ${first + 1} on, and ${bonusAt(levels.at(-1)!)}% at level ${levels.length}.`}{' '}
        {now > 0 && sentence`You get ${now}% extra now.`}
      </p>
      <p class="mt-4">A song gets fewer streams every week, so new releases keep the money coming.</p>
    </>
  );
}

/**
 * Shows two separate ladders. The ranks in the first table depend on buzz alone, while the levels
 * in the second depend on their own lists of requirements, so a player can stand high on one and
 * low on the other.
 */
function Tiers() {
  // Everything up to this level is marked as reached, so level 4 marks the rows 1 to 4. The first
  // level has a fixed text, and the others join what they ask for with commas.
  const here = currentLevel().level;
  return (
    <>
      <p class="mb-4">
        A tier is an artist's place in the industry. It follows your buzz, and each one opens more doors.
      </p>
      <Table columns={[inSense('Rank', 'of a tier'), 'Name', 'Minimum buzz']}>
        {TIERS.map(({ id, name, minBuzz }) => (
          <tr key={id} class={count(state.buzz) >= minBuzz ? css.reached : ''}>
            <td>{id}</td>
            <td>
              <b>
                {name}
                {count(state.buzz) >= minBuzz && ' ✓'}
              </b>
            </td>
            <td>{formatCompact(minBuzz)}</td>
          </tr>
        ))}
      </Table>
      <p class="mt-4">Your current tier is highlighted in purple.</p>
      <p class="mt-4">
        A career climbs fifteen levels, from the bedroom to a mogul's retirement. With each one, more people
        can hear your songs. You move up as soon as you have everything the next level asks for.
      </p>
      <h2 class={css.subheading}>The ladder</h2>
      <Table columns={['Level', 'What it takes']}>
        {CAREER_LEVELS.map((level) => (
          <tr key={level.level} class={level.level <= here ? css.reached : ''}>
            <td>
              <b>
                {level.level}. {level.name}
                {level.level <= here && ' ✓'}
              </b>
            </td>
            <td>
              {level.level === 1
                ? 'Everyone starts here'
                : requirementLines(level)
                    .map(({ asked }) => asked)
                    .join(', ')}
            </td>
          </tr>
        ))}
      </Table>
      <p class="mt-4">The levels you've reached are highlighted in purple.</p>
    </>
  );
}
