/*
 * Draws the three pages of a gala evening, one for each stage: the invitation, the question on the
 * red carpet, and the result. The pages hold no state of their own. They read the evening that
 * they are given, and their buttons call functions that change the stage, after which EventsView
 * picks the next page. Prices come from galaPrice, so what a button shows is what attendEvent
 * charges.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { ScreenHeader } from '../../ui/screen-header';
import { CarpetScene } from './carpet-scene';
import type { EventType } from './event-types.data';
import css from './events.module.css';
import { attendEvent, finishEvent, galaPrice, resolveEvent } from './gala';
import { declineInvitation } from './invitations';
import { lookOf } from './look';
import { hubTab, type SocialNight, type Style } from './record';
import { MOMENTS } from './red-carpet.data';

/** The invitation: where to, for how much, and in which clothes. */
export function Preparation({ event }: { event: EventType }) {
  // The accent is passed down as a CSS variable, which lets the chips, buttons and icons of the
  // page follow the event. Closing the page with the header leaves the invitation waiting, and
  // only the button at the bottom declines it.
  const { icon, accent, tags } = lookOf(event.id);
  return (
    <div id="events-content" class={css.evening} style={{ '--accent': accent }}>
      <ScreenHeader title="" closes onBack={() => open('dashboard')} />
      <div class={css.page}>
        <ul class="flex flex-wrap justify-center gap-1.5">
          {tags.map((tag) => (
            <li key={tag} class={css.chip}>
              {inSense(tag, 'a person')}
            </li>
          ))}
        </ul>
        <div class={css.card}>
          <span class={css.crest}>
            <Icon name={icon} />
          </span>
          <p class="small mt-4">You are cordially invited to</p>
          <h2 class={css.title}>{event.name}</h2>
          <p class="mx-auto mt-3 max-w-[260px] text-balance text-ink-2 italic">"{event.desc}"</p>
          <dl class={css.facts}>
            <div>
              <dt>Entry Fee</dt>
              <dd>{formatMoney(event.cost)}</dd>
            </div>
            <div>
              <dt>Buzz Reward</dt>
              <dd>Variable</dd>
            </div>
            <div>
              <dt>Fan Gain</dt>
              <dd>Risk-Based</dd>
            </div>
          </dl>
        </div>
        <h3 class="title mt-6 mb-3 text-center text-[17px]">How are you arriving?</h3>
        <Arrival event={event} style="budget" />
        <Arrival event={event} style="designer" />
        <div class="mt-4">
          <PlainButton onClick={declineInvitation}>Decline Invitation</PlainButton>
        </div>
      </div>
    </div>
  );
}

/**
 * The factors in these labels are plain text. They repeat the buzz factors of DRESSED in gala.ts,
 * 1.5 and 0.5, and have to be changed together with them.
 */
const ARRIVALS: Record<Style, { name: string; line: string; buzz: string; icon: string }> = {
  designer: {
    name: 'Hire Top Stylist',
    line: 'Max buzz · Best photos · Front page',
    buzz: '×1.5 Buzz',
    icon: 'wand-magic-sparkles',
  },
  budget: {
    name: 'Wear Own Clothes',
    line: 'Low impact · Less buzz · Saves money',
    buzz: '×0.5 Buzz',
    icon: 'shirt',
  },
};

/**
 * One way to arrive, as a button with its full price. For the Fashion Gala that is 25,000 in own
 * clothes and 35,000 with the stylist.
 */
function Arrival({ event, style }: { event: EventType; style: Style }) {
  const { name, line, buzz, icon } = ARRIVALS[style];
  const price = galaPrice(event, style);
  // Having exactly the price is enough. Only the cash is checked here, while the energy is left to
  // attendEvent.
  const isTooDear = state.cash < price.cash;
  const arrive = () => {
    // The button is dimmed but not disabled, so that a tap can still say how much is needed.
    // Throwing here also keeps attendEvent from being reached.
    if (isTooDear) throw new Refusal('Broke', `Need $${formatCompact(price.cash)}`);
    attendEvent(style);
  };
  return (
    <button
      type="button"
      class={`${css.choice} ${style === 'designer' ? css.best : ''} ${isTooDear ? 'out-of-reach' : ''}`}
      onClick={arrive}
    >
      <Icon name={icon} class="w-7 text-center text-[20px] text-(--accent)" />
      <span class="min-w-0 flex-1">
        <b class="block text-[16px]">
          {name} {style === 'designer' && <span class={`ms-1 ${css.chip}`}>Best</span>}
        </b>
        <span class="small">{line}</span>
      </span>
      <span class="shrink-0 text-end">
        <b class={`block ${isTooDear ? 'text-down' : ''}`}>{formatMoney(-price.cash)}</b>
        <span class="small">{buzz}</span>
      </span>
    </button>
  );
}

/**
 * The same two fields that tonight returns, so EventsView can spread its result straight into
 * these pages.
 */
interface NightProps {
  night: SocialNight;
  event: EventType;
}

/** One question, and everyone is watching. */
export function Carpet({ night, event }: NightProps) {
  // The question was drawn in attendEvent and stored with the evening, so a redraw or a way back
  // shows the same one. A missing index, or one beyond the list, falls back to the first question.
  const { says, safe, bold } = MOMENTS[night.moment ?? 0] ?? MOMENTS[0]!;
  // This page has no header to close it: the two replies are its only buttons, and either one ends
  // the stage.
  return (
    <div id="events-content" class={css.evening} style={{ '--accent': lookOf(event.id).accent }}>
      <div class={`${css.page} flex flex-col`}>
        <p class={`mx-auto ${css.live}`}>Red Carpet · Live</p>
        <p class="mt-3 text-center text-ink-2">{event.name}</p>
        <CarpetScene mood={0.9} />
        <h2 class={`my-auto text-balance ${css.moment}`}>{says}</h2>
        <Reply text={safe} isBold={false} />
        <Reply text={bold} isBold />
        <p class="small mt-4 text-center">
          {night.style === 'designer'
            ? 'Designer look — styling premium'
            : 'Own clothes — keeping it low key'}
        </p>
      </div>
    </div>
  );
}

/**
 * The text is a pair of the answer and a line below it. Only isBold goes on to resolveEvent, so
 * the wording has no influence on the outcome.
 */
const Reply = ({ text: [answer, line], isBold }: { text: readonly [string, string]; isBold: boolean }) => (
  <button
    type="button"
    class={`${css.choice} ${isBold ? css.best : ''}`}
    onClick={() => resolveEvent(isBold)}
  >
    <span class="min-w-0 flex-1">
      <b class="block text-[17px]">{answer}</b>
      <span class="small">{line}</span>
    </span>
    {isBold && <span class={css.chip}>Bold</span>}
  </button>
);

/**
 * Each mood needs a title here, since the result page looks it up directly.
 */
const TITLES = {
  great: 'What a Moment!',
  good: 'What a Night!',
  meh: 'Could Have Been Better…',
};
/**
 * There is no entry for good, because GalaResult uses the event's own accent for that mood.
 */
const MOODS = { great: '#fbbf24', meh: '#f87171' };
/** How much the people on both sides cheer. */
const CHEERS = { great: 1, good: 0.75, meh: 0.3 };

/**
 * The crowd shows the mood too. Each person in CarpetScene films from a threshold of 0.3 + luck ×
 * 0.7, so a cheer of 1 raises every phone, 0.75 those with luck up to about 0.64, and 0.3 next to
 * none.
 */
export function GalaResult({ night, event }: NightProps) {
  // The result is written in the same step that sets the stage to over, and EventsView draws this
  // page only after ruling out the two earlier stages.
  const { buzz, fans, outcome, mood } = night.result!;
  const accent = mood === 'good' ? lookOf(event.id).accent : MOODS[mood];
  const leave = () => {
    // The tab is chosen before the evening is cleared, so that the hub that replaces this page
    // opens on the memories.
    hubTab.set('history');
    finishEvent();
  };
  return (
    <div id="events-content" class={css.evening} style={{ '--accent': accent }}>
      <div class={`${css.page} flex flex-col`}>
        <CarpetScene mood={CHEERS[mood]} />
        <div class="my-auto text-center">
          <h2 class={css.title}>{TITLES[mood]}</h2>
          <p class="mt-1 text-ink-2">{event.name}</p>
          <p class="mx-auto mt-5 max-w-[300px] text-balance text-[18px] leading-snug">"{outcome}"</p>
          <dl class={css.facts}>
            <div>
              <dt>Buzz</dt>
              <dd>+{formatCompact(buzz)}</dd>
            </div>
            <div>
              <dt>Audience</dt>
              <dd class={fans < 0 ? 'text-down' : 'text-up'}>{fans < 0 ? 'Lost Interest' : 'Growing'}</dd>
            </div>
          </dl>
          <p class="small my-4">
            {night.style === 'designer'
              ? 'Designer look — Styled to perfection'
              : 'Own clothes — Keeping it low key'}
          </p>
        </div>
        <MainButton onClick={leave}>View Memories</MainButton>
      </div>
    </div>
  );
}
