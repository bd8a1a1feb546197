/*
 * Draws the memorial page of one past life, picked by its place in the graveyard list. The header
 * stays while a tab strip swaps the body between three panels, and each panel turns the same
 * record into text and shares with helpers from the legacy and mourners modules. The tier is
 * worked out once at the top and handed down, so the badge under the name and the one under the
 * score agree. Whatever must outlast a change of tab is held in Recap, because a panel is
 * unmounted as soon as another tab is chosen.
 */
import { useEffect, useState } from 'preact/hooks';
import { capitalised } from '../../core/format';
import { later } from '../../core/this-career';
import { asNamed, inLanguage } from '../../i18n/in-language';
import { drawn } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { ScreenHeader } from '../../ui/screen-header';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { WholeWords } from '../../ui/whole-words';
import css from './death.module.css';
import { Face } from './graveyard-view';
import {
  countText,
  epitaph,
  legacyPercent,
  legacyScore,
  metrics,
  milestones,
  moneyText,
  rememberedFor,
  type Tier,
  tierOf,
  yearsActive,
} from './legacy';
import { tributes } from './mourners';
import { graveyard, type PastLife } from './past-life';

/**
 * The const assertion keeps the ids as literal types. Recap derives the type of its tab state from
 * them, so renaming an id here turns the comparisons there into type errors.
 */
const TABS = [
  ['memorial', 'Memorial'],
  ['stats', 'Stats'],
  ['legacy', 'Legacy'],
] as const;

/** What is remembered of one ended career. */
export function Recap({ place }: { place: number }) {
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('memorial');
  // This flag lives here and not in Legacy, which is mounted anew at each visit and would forget
  // that its ring has already been filled.
  const [isJudged, setJudged] = useState(false);
  const life = graveyard()[place];
  // A place with no life behind it gets a bare header. Both hooks stand above this return, because
  // hooks have to run in the same order at each drawing.
  if (!life) return <ScreenHeader title="Graveyard" />;
  // The fallbacks in the header use || and not ??, so an empty name or genre is replaced just like
  // a missing one.
  const { name, genre, yearDied } = life;
  // The tier depends on the score alone. It colours the badge and also the ring in the Legacy
  // panel.
  const tier = tierOf(legacyScore(life));
  return (
    <div class={css.past}>
      {life.pfp && <img src={life.pfp} alt="" draggable={false} class={css.behind} />}
      <Page title="" trailing={<b class={css.chip}>Career #{place + 1}</b>}>
        <header class="mb-5 flex flex-col items-center text-center">
          <Face life={life} size={104} instead="🎤" />
          <h1 class="title mt-4 w-full text-[27px]">
            <WholeWords>{asNamed(name) || 'Unknown'}</WholeWords>
          </h1>
          <p class="small mt-1">
            R.I.P. {yearDied || '—'} · {genre || 'Artist'} · {yearsActive(life)}
          </p>
          <TierBadge tier={tier} />
        </header>
        <SegmentedTabs label="Career" tabs={TABS} current={tab} onChange={setTab} />
        <div key={tab} class="mt-4 flex flex-col gap-3">
          {tab === 'memorial' && <Memorial life={life} place={place} />}
          {tab === 'stats' && <Stats life={life} />}
          {tab === 'legacy' && (
            <Legacy life={life} tier={tier} isJudged={isJudged} onShown={() => setJudged(true)} />
          )}
        </div>
      </Page>
    </div>
  );
}

const TierBadge = ({ tier: { name, icon, colour } }: { tier: Tier }) => (
  <p class={css.tier} style={{ color: colour }}>
    <Icon name={icon} /> {name}
  </p>
);

/**
 * The difficulty row is left out when the record has none, while a missing cause still gets its
 * row, with a placeholder. Handles serve as keys, so the tributes to one life need distinct
 * handles. The epitaph and the tributes set dir to auto, which lets the browser choose the writing
 * direction from the text itself.
 */
function Memorial({ life, place }: { life: PastLife; place: number }) {
  return (
    <>
      <blockquote dir="auto" class={css.epitaph}>
        "{inLanguage(epitaph(life.name, place))}"
      </blockquote>
      <dl class="card flex flex-col gap-3">
        <Row label="Cause of Death" value={life.cause || 'Unknown'} />
        {life.difficulty && (
          <Row label="Difficulty Played" value={drawn`${inLanguage(capitalised(life.difficulty))} Mode`} />
        )}
      </dl>
      <h2 class="title mt-2 text-[18px]">Fan Tributes</h2>
      {tributes(life).map(([handle, text]) => (
        <div key={handle} class="card">
          <p class="small">@{handle}</p>
          <p dir="auto" class="mt-1 break-words">
            {text}
          </p>
        </div>
      ))}
    </>
  );
}

/**
 * A bare dt and dd pair, which has to stand inside a dl that the caller provides. Long values wrap
 * below their label.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <div class="flex flex-wrap items-baseline justify-between gap-x-4">
    <dt class="small">{label}</dt>
    <dd class="font-[640]">{value}</dd>
  </div>
);

function Stats({ life }: { life: PastLife }) {
  // The bars are empty at first, and grow into place.
  const [isGrown, grow] = useState(false);
  // The empty dependency list starts the growth once per mounting. Coming back to this tab mounts
  // the panel again, so the bars start from 0 each time, unlike the ring in Legacy. What later
  // returns is handed to useEffect as the cleanup.
  useEffect(() => later(120, () => grow(true)), []);
  const tiles = [
    ['Net Worth', moneyText(life.netWorth)],
    ['Peak Fans', countText(life.fans)],
    ['Streams', countText(life.totalStreams)],
    ['Songs', String(life.songsCount)],
  ];
  return (
    <>
      <dl class="grid grid-cols-2 gap-2.5">
        {tiles.map(([label, value]) => (
          <div key={label} class="card min-w-0">
            <dt class="small">{label}</dt>
            <dd class="figure mt-2 text-[22px]">
              <WholeWords>{value}</WholeWords>
            </dd>
          </div>
        ))}
      </dl>
      <h2 class="title mt-2 text-[18px]">Career Metrics</h2>
      <div class={`card flex flex-col gap-4 ${css.grows}`}>
        {metrics(life).map(([label, value, share]) => (
          <div key={label}>
            <p class="flex flex-wrap justify-between gap-x-3 text-[14px]">
              {label} <b>{value}</b>
            </p>
            <ProgressBar value={isGrown ? share : 0} class="mt-1.5" />
          </div>
        ))}
      </div>
      {life.careerLevelName && (
        <dl class="card">
          <Row label="Career Peak Rank" value={life.careerLevelName} />
        </dl>
      )}
    </>
  );
}

interface LegacyProps {
  life: PastLife;
  tier: Tier;
  /** The ring fills when it is first seen, and stays full. */
  isJudged: boolean;
  /**
   * Runs a moment after each mounting of the panel. From the second visit on it sets a flag that
   * is already true, which changes nothing.
   */
  onShown: () => void;
}

function Legacy({ life, tier, isJudged, onShown }: LegacyProps) {
  // The first drawing must still show an empty ring, so that there is a change from 0 to the real
  // share. Calling onShown during the drawing would skip that step.
  useEffect(() => later(80, onShown), []);
  const score = legacyScore(life);
  // The ring takes a fraction: 45 percent becomes 0.45, and a negative percentage becomes 0. The
  // number printed inside the ring is the score itself, without this lower limit.
  const share = Math.max(0, legacyPercent(score) / 100);
  return (
    <>
      <div class="card flex flex-col items-center">
        <h2 class="title mb-4 text-[18px]">Legacy Score</h2>
        <ProgressRing
          size={168}
          thickness={12}
          parts={[{ share: isJudged ? share : 0, colour: tier.colour }]}
          class={css.grows}
        >
          <b class="figure block text-[38px]">{score}</b>
          <span class="small">/ 1000</span>
        </ProgressRing>
        <TierBadge tier={tier} />
      </div>
      <h2 class="title mt-2 text-[18px]">Milestones Achieved</h2>
      <ul class="grid grid-cols-2 gap-2">
        {milestones(life).map(([icon, text]) => (
          <li key={text} class="card flex min-w-0 items-center gap-2.5 p-3 text-[14px]">
            <Icon name={icon} class="text-gold" /> <span class="min-w-0 break-words">{text}</span>
          </li>
        ))}
      </ul>
      <div class="card">
        <h2 class="title text-[18px]">Remembered For</h2>
        <ul class="mt-3 flex flex-col gap-2.5">
          {rememberedFor(life).map((line) => (
            <li key={line} class="flex gap-2.5">
              <Icon name="check" class="mt-1 text-[13px] text-up" /> {line}
            </li>
          ))}
        </ul>
      </div>
    </>
  );
}
