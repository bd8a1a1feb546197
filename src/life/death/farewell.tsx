/*
 * Draws the farewell after a death as three pages in one view: the grave, the reaction of the
 * world and the recap of the life. `RestInPeace` chooses between them by `farewell`, and the
 * buttons move on by setting it, so no further view is opened for them. `triggerDeathSequence`
 * sets `mourned` before it opens this view, and the reaction and the recap rely on that. Name and
 * picture come from the career, which is still loaded, while the figures come from the mourned
 * life.
 */
import { useState } from 'preact/hooks';
import { counted } from '../../common/counted';
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { earlierWeeks } from '../../core/saving/timeline';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { asNamed } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { SignButton } from '../../ui/sign-button';
import { useLive } from '../../ui/use-live';
import { WholeWords } from '../../ui/whole-words';
import { farewell, mourned } from './death';
import css from './death.module.css';
import { mournersOf } from './mourners';

/** The last screen of a career. Only a new life or the launcher leads away from it. */
export function RestInPeace() {
  // `useLive` draws the view again when `farewell` changes. The back action of the view sets the
  // same value, so both ways of leaving the reaction end at the grave.
  const page = useLive(farewell);
  // Anything other than 'reaction' and 'recap' shows the grave, which is also the value that
  // `farewell` starts with.
  if (page === 'reaction') return <Reaction />;
  return page === 'recap' ? <LifeRecap /> : <Grave />;
}

/** Nobody has to delete this career to play another one. */
const ToOtherCareers = () => (
  <SignButton
    icon={<Icon name="house" class="text-[17px]" />}
    label="Main Menu"
    class="-mt-3 -mr-2 self-end text-ink-2"
    onClick={() => open('mainMenu')}
  />
);

/** The only way back for somebody who died in prison, where every reload ends at the grave again. */
const ToEarlierWeeks = () =>
  earlierWeeks() > 0 && <PlainButton onClick={() => open('timeline')}>Back to an earlier week</PlainButton>;

function Grave() {
  // The picture is taken from the career and not from the grave. A photo stored as a data URL is
  // left out of `pfp` at first, and the small copy is added later or not at all.
  const { name, avatar, date } = state;
  return (
    <div class={`${css.night} ${css.grave}`}>
      <ToOtherCareers />
      <div class="my-auto flex w-full flex-col items-center">
        <div class="relative">
          <Avatar name={name} picture={avatar} size={148} class={css.portrait} />
          <span aria-hidden="true" class={css.rose}>
            🌹
          </span>
        </div>
        <h1 class={css.rip}>R.I.P.</h1>
        <p class="title w-full text-[24px]">
          <WholeWords>{asNamed(name)}</WholeWords>
        </p>
        <p class="mt-1 text-ink-2">{date.getFullYear()}</p>
      </div>
      <div class="rests-first flex w-full flex-col gap-2.5">
        <ToEarlierWeeks />
        <PlainButton onClick={() => farewell.set('reaction')}>View Social Reaction</PlainButton>
        <MainButton onClick={() => farewell.set('recap')}>View Life Recap</MainButton>
      </div>
    </div>
  );
}

/**
 * Lists the posts of `mournersOf`. An account with a picture gets its avatar and a check mark; one
 * without gets the crying face. `isLoud` only enlarges the text, and the line of counts is left
 * out where there are none.
 */
function Reaction() {
  // The handle is the key of a list entry, so two mourners must not share one.
  return (
    <div class={`clock-ground ${css.night}`}>
      <h1 class="title mb-2 text-[22px]">Trending Worldwide 🌍</h1>
      <ul class="w-full divide-y divide-line">
        {mournersOf(mourned.value!).map(({ name, handle, pfp, age, text, isLoud, counts }) => (
          <li key={handle} class="flex gap-3 py-4">
            {pfp ? (
              <Avatar name={name} picture={pfp} size={44} />
            ) : (
              <span aria-hidden="true" class={css.crying}>
                😭
              </span>
            )}
            <div class="min-w-0 flex-1">
              <p class="flex flex-wrap items-baseline gap-x-1.5">
                <b>{name}</b>
                {pfp && <Icon name="circle-check" class="text-[12px] text-[#1d9bf0]" />}
                <span class="small">
                  @{handle} • {age}
                </span>
              </p>
              <p dir="auto" class={`mt-1 break-words ${isLoud ? 'text-[19px] leading-snug' : ''}`}>
                {text}
              </p>
              {counts && <p class="small mt-2">{counts}</p>}
            </div>
          </li>
        ))}
      </ul>
      <div class="mt-auto w-full pt-4">
        <PlainButton onClick={() => farewell.set('grave')}>Back</PlainButton>
      </div>
    </div>
  );
}

/** Storing the grave can take this many milliseconds. If it fails, the player can try again after that. */
const LONGEST = 10_000;

/**
 * Sums up the life and offers the start of a new one, which deletes this career. The way to the
 * main menu and, if there are any, to earlier weeks stays on the page for those who don't want
 * that.
 */
function LifeRecap() {
  // While this is true, the button has 'One moment' as its obstacle.
  const [isStarting, setStarting] = useState(false);
  // These figures were taken at the moment of death, so they match what was buried even if the
  // career is changed afterwards.
  const life = mourned.value!;
  const { name, avatar } = state;
  // Marks the start as running before it opens `startNewLife`, so the button already shows the
  // wait while the grave is being stored. Nothing here is told whether that worked; the timer
  // alone releases the button if this page is still there after `LONGEST`.
  const start = () => {
    setStarting(true);
    later(LONGEST, () => setStarting(false));
    open('startNewLife');
  };
  // The song count includes unreleased songs and those that older games dropped, and the streams
  // include the dropped ones too, as `lifeSoFar` adds them up.
  const facts = [
    ['Net Worth', formatMoney(life.netWorth)],
    ['Peak Fans', formatCompact(life.fans)],
    ['Discography', counted(life.songsCount, 'Song')],
    ['Streams', formatCompact(life.totalStreams)],
  ];
  return (
    <div class={`${css.night} ${css.recap}`}>
      <ToOtherCareers />
      <div class={css.summary}>
        <Avatar name={name} picture={avatar} size={112} class={`mt-auto ${css.portrait}`} />
        <h1 class="title mt-5 text-[30px]">Life Summary</h1>
        <dl class={`mb-auto ${css.facts}`}>
          {facts.map(([label, value]) => (
            <div key={label}>
              <dt class="small">{label}</dt>
              <dd class="figure mt-1.5 text-[27px]">
                <WholeWords>{value}</WholeWords>
              </dd>
            </div>
          ))}
        </dl>
      </div>
      <ToEarlierWeeks />
      <p class="small mt-3 mb-3 text-balance text-center">
        {sentence`Starting a new life deletes this career. You'll still find ${<bdi>{name}</bdi>} under Past careers in Settings.`}
      </p>
      <MainButton deletesCareer obstacle={isStarting ? 'One moment' : null} onClick={start}>
        START NEW LIFE
      </MainButton>
    </div>
  );
}
